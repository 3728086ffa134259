/*
 * Only the win line is written here; the hint is the shared one named room, as in level -265.
 */
import dropPaintWords from '../../component/drop-paint/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: dropPaintWords.prompt,
  win: {
    zh: '南极不缺颜色。',
    en: 'Even the South Pole has colours.',
    tw: '南極不缺顏色。',
    ja: '南極にも色はある。',
    ko: '남극에도 색이 있지.',
    de: 'Auch der Südpol hat Farben.',
  },
  hint: dropPaintWords.room,
} satisfies LevelWords;
