/*
 * Takes prompt and hint from the shared painting words; only the win line belongs to this level.
 */
import dropPaintWords from '../../component/drop-paint/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: dropPaintWords.prompt,
  win: {
    zh: '好狗狗！',
    en: "Who's a good boy?",
    tw: '好狗狗！',
    ja: 'いい子だ！',
    ko: '착하지!',
    de: 'Braver Hund!',
  },
  hint: dropPaintWords.room,
} satisfies LevelWords;
