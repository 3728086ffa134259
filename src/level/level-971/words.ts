/*
 * Extends the shared jigsaw words with a win line, placed after the spread to override theirs.
 */
import jigsawWords from '../../component/jigsaw/words';
import type { LevelWords } from '../../language/text';

export default {
  ...jigsawWords,
  win: {
    zh: '鼻子也装好了。',
    en: 'The nose is back on, too.',
    tw: '鼻子也裝好了。',
    ja: '鼻もついた。',
    ko: '코도 달았어.',
    de: 'Die Nase sitzt auch wieder.',
  },
} satisfies LevelWords;
