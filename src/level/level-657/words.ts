/*
 * Keeps the shared odd-one-out texts and adds a win line about the fruit that nearly became juice.
 */
import oddOneOutWords from '../../component/odd-one-out/words';
import type { LevelWords } from '../../language/text';

export default {
  ...oddOneOutWords,
  win: {
    zh: '差点被榨成汁。',
    en: 'Nearly made into juice.',
    tw: '差點被榨成汁。',
    ja: 'ジュースになるところだった。',
    ko: '주스가 될 뻔했네.',
    de: 'Fast wäre er Saft geworden.',
  },
} satisfies LevelWords;
