/*
 * Takes the shared frisking texts and adds its own win text after the spread, so that this one
 * holds.
 */
import friskingWords from '../../component/frisking/words';
import type { LevelWords } from '../../language/text';

export default {
  ...friskingWords.twoGlasses,
  win: {
    zh: '香蕉先吃，再谈。',
    en: 'Banana first, then we talk.',
    tw: '香蕉先吃，再談。',
    ja: 'まずバナナ。話はそれから。',
    ko: '바나나 먼저, 얘기는 나중에.',
    de: 'Erst die Banane, dann reden wir.',
  },
} satisfies LevelWords;
