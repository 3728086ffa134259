/*
 * Starts from the shared jigsaw words and replaces the win line by setting it after the spread.
 */
import jigsawWords from '../../component/jigsaw/words';
import type { LevelWords } from '../../language/text';

export default {
  ...jigsawWords,
  win: {
    zh: '一幅拼图的拼图。',
    en: 'A puzzle of a puzzle.',
    tw: '一幅拼圖的拼圖。',
    ja: 'パズルのパズル。',
    ko: '퍼즐의 퍼즐.',
    de: 'Ein Puzzle von einem Puzzle.',
  },
} satisfies LevelWords;
