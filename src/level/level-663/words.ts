/*
 * Shared odd-one-out texts, with a win line for the hourglass that has sand left.
 */
import oddOneOutWords from '../../component/odd-one-out/words';
import type { LevelWords } from '../../language/text';

export default {
  ...oddOneOutWords,
  win: {
    zh: '还有时间。',
    en: 'There is still time.',
    tw: '還有時間。',
    ja: 'まだ時間はある。',
    ko: '아직 시간 있어.',
    de: 'Es ist noch Zeit.',
  },
} satisfies LevelWords;
