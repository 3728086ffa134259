/*
 * Supplies the texts for 好. The win line explains it as woman plus child, while prompt and hint
 * come from the shared composer words.
 */
import characterComposerWords from '../../component/character-composer/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: characterComposerWords.prompt,
  win: {
    zh: '女字旁边有个子，好。',
    en: 'It means good: a woman and a child.',
    tw: '女字旁邊有個子，好。',
    ja: '女と子で「好」。いいことだ。',
    ko: '여자와 아이가 함께면 좋다.',
    de: 'Es bedeutet „gut“: Frau und Kind.',
  },
  hint: characterComposerWords.hint,
} satisfies LevelWords;
