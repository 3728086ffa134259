/*
 * Shared odd-one-out texts; the win line calls the clock at half past ten late.
 */
import oddOneOutWords from '../../component/odd-one-out/words';
import type { LevelWords } from '../../language/text';

export default {
  ...oddOneOutWords,
  win: {
    zh: '迟到半小时。',
    en: 'Half an hour late.',
    tw: '遲到半小時。',
    ja: '三十分の遅刻。',
    ko: '삼십 분 지각.',
    de: 'Eine halbe Stunde zu spät.',
  },
} satisfies LevelWords;
