/*
 * Shares the common jigsaw words and gives its own win line after the spread, to override.
 */
import jigsawWords from '../../component/jigsaw/words';
import type { LevelWords } from '../../language/text';

export default {
  ...jigsawWords,
  win: {
    zh: '放假的样子。',
    en: 'That is what a holiday looks like.',
    tw: '放假的樣子。',
    ja: '休みって感じ。',
    ko: '이게 휴가지.',
    de: 'So sehen Ferien aus.',
  },
} satisfies LevelWords;
