/*
 * Supplies the prompt and win line about origins and borrows the hint.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

/**
 * The win line names the rooster, so it depends on that pair staying in the sheet.
 */
export default {
  prompt: {
    zh: '它以前是什么？',
    en: 'What did it use to be?',
    tw: '它以前是什麼？',
    ja: 'むかしは何だった？',
    ko: '예전엔 뭐였을까?',
    de: 'Was war das früher?',
  },
  win: {
    zh: '公鸡到现在还很得意。',
    en: 'The rooster is still proud of it.',
    tw: '公雞到現在還很得意。',
    ja: 'にわとりは今でもご自慢。',
    ko: '수탉은 아직도 자랑스러워해.',
    de: 'Der Hahn ist heute noch stolz darauf.',
  },
  hint: lineMatchingWords.sides,
} satisfies LevelWords;
