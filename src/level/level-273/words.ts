/*
 * Combines a win line written for this level with the prompt and the `room` hint that
 * paint-dropping levels share.
 */
import dropPaintWords from '../../component/drop-paint/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: dropPaintWords.prompt,
  win: {
    zh: '慢慢来，颜色更好。',
    en: 'Slow work, fine colours.',
    tw: '慢慢來，顏色更好。',
    ja: 'ゆっくりやれば、いい色になる。',
    ko: '천천히 하니 색이 더 곱다.',
    de: 'Langsam gemalt ist gut gemalt.',
  },
  hint: dropPaintWords.room,
} satisfies LevelWords;
