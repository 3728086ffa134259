/*
 * Takes prompt and hint from the shared wording, here the hint under `way`, and adds its own win
 * line.
 */
import dropPaintWords from '../../component/drop-paint/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: dropPaintWords.prompt,
  win: {
    zh: '出发！',
    en: 'Up, up and away!',
    tw: '出發！',
    ja: '出動！',
    ko: '출동!',
    de: 'Auf und davon!',
  },
  hint: dropPaintWords.way,
} satisfies LevelWords;
