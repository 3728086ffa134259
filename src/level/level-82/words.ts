/*
 * Takes the shared frisking texts and sets its own win text after them; spread last, a shared one
 * would replace it.
 */
import friskingWords from '../../component/frisking/words';
import type { LevelWords } from '../../language/text';

export default {
  ...friskingWords.twoGlasses,
  win: {
    zh: '还有五只手是空的。',
    en: 'And five arms are still free.',
    tw: '還有五隻手是空的。',
    ja: 'まだ腕が五本あいている。',
    ko: '아직 팔 다섯 개가 비었어.',
    de: 'Fünf Arme sind noch frei.',
  },
} satisfies LevelWords;
