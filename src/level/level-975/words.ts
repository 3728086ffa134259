/*
 * Joins the shared jigsaw words with its own win line, set last so that it prevails.
 */
import jigsawWords from '../../component/jigsaw/words';
import type { LevelWords } from '../../language/text';

export default {
  ...jigsawWords,
  win: {
    zh: '从前有一座城堡……',
    en: 'Once upon a time...',
    tw: '從前有一座城堡……',
    ja: '昔々、あるところに…',
    ko: '옛날 옛적에…',
    de: 'Es war einmal ...',
  },
} satisfies LevelWords;
