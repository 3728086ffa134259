/*
 * Shared odd-one-out texts; the win line jokes that the pen beside the lock makes a poor key.
 */
import oddOneOutWords from '../../component/odd-one-out/words';
import type { LevelWords } from '../../language/text';

export default {
  ...oddOneOutWords,
  win: {
    zh: '钥匙画得不像。',
    en: 'Not much of a key.',
    tw: '鑰匙畫得不像。',
    ja: '鍵にしては細い。',
    ko: '열쇠치고는 가늘다.',
    de: 'Kein besonders guter Schlüssel.',
  },
} satisfies LevelWords;
