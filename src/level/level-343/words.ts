/*
 * Supplies the texts for 家. The win line explains home as a pig under a roof, and the pig is also
 * the picture used as the clue.
 */
import characterComposerWords from '../../component/character-composer/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: characterComposerWords.prompt,
  win: {
    zh: '屋里有头猪，就是家。',
    en: 'It means home: a roof with a pig under it.',
    tw: '屋裡有頭豬，就是家。',
    ja: '屋根の下に豚で「家」。',
    ko: '지붕 아래 돼지가 있으면 집.',
    de: 'Es bedeutet „Zuhause“: ein Dach mit einem Schwein darunter.',
  },
  hint: characterComposerWords.hint,
} satisfies LevelWords;
