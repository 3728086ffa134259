/*
 * Adds a win line to the shared two-glass texts; it names the flute, one of the things in
 * prefab.ts.
 */
import friskingWords from '../../component/frisking/words';
import type { LevelWords } from '../../language/text';

export default {
  ...friskingWords.twoGlasses,
  win: {
    zh: '美貌不算武器，笛子算。',
    en: "Beauty doesn't count. The flute does.",
    tw: '美貌不算武器，笛子算。',
    ja: '美しさは武器に入らない。笛は入る。',
    ko: '미모는 무기가 아니지만 피리는 무기야.',
    de: 'Schönheit zählt nicht. Die Flöte schon.',
  },
} satisfies LevelWords;
