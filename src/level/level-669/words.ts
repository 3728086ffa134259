/*
 * Keeps the shared odd-one-out texts and puts its own win line last, so that the spread cannot
 * overwrite it.
 */
import oddOneOutWords from '../../component/odd-one-out/words';
import type { LevelWords } from '../../language/text';

export default {
  ...oddOneOutWords,
  win: {
    zh: '它发现你在看。',
    en: 'It noticed you looking.',
    tw: '它發現你在看。',
    ja: '見ていたのが、ばれた。',
    ko: '네가 보는 걸 알아챘어.',
    de: 'Es hat dich bemerkt.',
  },
} satisfies LevelWords;
