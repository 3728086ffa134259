/*
 * Adds this picture's win line to the shared jigsaw words; standing after the spread, it wins over
 * theirs.
 */
import jigsawWords from '../../component/jigsaw/words';
import type { LevelWords } from '../../language/text';

export default {
  ...jigsawWords,
  win: {
    zh: '它们一直在等水。',
    en: 'They had been waiting for the water.',
    tw: '牠們一直在等水。',
    ja: '水を待っていたんだ。',
    ko: '물을 기다리고 있었대.',
    de: 'Sie haben auf das Wasser gewartet.',
  },
} satisfies LevelWords;
