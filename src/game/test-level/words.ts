/*
 * The prompt, the hint and the line after a win, in six languages, for a level that asks for
 * nothing but waiting.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '稍等一下。',
    en: 'Just wait.',
    tw: '稍等一下。',
    ja: '少々お待ちを。',
    ko: '잠깐만 기다려요.',
    de: 'Einfach warten.',
  },
  win: { zh: '通过了！', en: 'Passed!', tw: '通過了！', ja: '合格！', ko: '통과!', de: 'Bestanden!' },
  hint: {
    zh: '什么都不用做。',
    en: 'Do nothing.',
    tw: '什麼都不用做。',
    ja: '何もしない。',
    ko: '아무것도 하지 마요.',
    de: 'Tu nichts.',
  },
} satisfies LevelWords;
