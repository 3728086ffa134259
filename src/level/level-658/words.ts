/*
 * Shared odd-one-out texts, with a win line for the chick that left its egg first.
 */
import oddOneOutWords from '../../component/odd-one-out/words';
import type { LevelWords } from '../../language/text';

export default {
  ...oddOneOutWords,
  win: {
    zh: '它先到的。',
    en: 'The first one out.',
    tw: '牠先到的。',
    ja: 'いちばん乗り。',
    ko: '제일 먼저 나왔어.',
    de: 'Das erste ist schon da.',
  },
} satisfies LevelWords;
