/*
 * Shared odd-one-out texts, with a win line that gives the turned magnifying glass to a
 * left-handed detective.
 */
import oddOneOutWords from '../../component/odd-one-out/words';
import type { LevelWords } from '../../language/text';

export default {
  ...oddOneOutWords,
  win: {
    zh: '左撇子侦探。',
    en: 'A left-handed detective.',
    tw: '左撇子偵探。',
    ja: '左ききの探偵だ。',
    ko: '왼손잡이 탐정이네.',
    de: 'Ein linkshändiger Detektiv.',
  },
} satisfies LevelWords;
