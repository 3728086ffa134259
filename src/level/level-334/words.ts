/*
 * Supplies the texts for 树. The simplified win line plays on 木 and 对; the traditional one is a
 * different sentence, since 樹 is built differently.
 */
import characterComposerWords from '../../component/character-composer/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: characterComposerWords.prompt,
  win: {
    zh: '木找对了，就是树。',
    en: 'It means tree.',
    tw: '一棵樹站好了。',
    ja: 'りっぱな木になった。',
    ko: '나무가 우뚝 섰다.',
    de: 'Es bedeutet „Baum“.',
  },
  hint: characterComposerWords.hint,
} satisfies LevelWords;
