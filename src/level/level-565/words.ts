/*
 * Takes the shared oneGlass texts and puts its own win line after the spread, so that it overrides
 * any there.
 */
import friskingWords from '../../component/frisking/words';
import type { LevelWords } from '../../language/text';

export default {
  ...friskingWords.oneGlass,
  win: {
    zh: '手太短，什么都扔不出去。',
    en: "With arms like that she can't throw anything anyway.",
    tw: '手太短，什麼都扔不出去。',
    ja: '腕が短くて、どれも投げられない。',
    ko: '팔이 짧아서 아무것도 못 던져.',
    de: 'Mit den Armen kann sie eh nichts werfen.',
  },
} satisfies LevelWords;
