/*
 * Sets this level's win line beside the prompt and the hint that painting levels share.
 */
import dropPaintWords from '../../component/drop-paint/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: dropPaintWords.prompt,
  win: {
    zh: '请上车！',
    en: 'All aboard!',
    tw: '請上車！',
    ja: '出発進行！',
    ko: '모두 타세요!',
    de: 'Bitte einsteigen!',
  },
  hint: dropPaintWords.way,
} satisfies LevelWords;
