/*
 * Takes over the shared bed texts with a win line of its own, which must follow the spread to
 * replace a shared one.
 */
import fullBedWords from '../../component/full-bed/words';
import type { LevelWords } from '../../language/text';

export default {
  ...fullBedWords,
  win: {
    zh: '被子就不用盖了。',
    en: 'Nobody needs a blanket now.',
    tw: '被子就不用蓋了。',
    ja: 'もう毛布はいらない。',
    ko: '이불은 필요 없겠다.',
    de: 'Jetzt braucht niemand eine Decke.',
  },
} satisfies LevelWords;
