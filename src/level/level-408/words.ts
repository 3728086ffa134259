/*
 * Holds the prompt, win line and hint of the mountain level in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The prompt leaves open what he needs; only the hint names the cloud, which is what has to be
 * rubbed.
 */
export default {
  prompt: {
    zh: '帮帮他！',
    en: 'Help him!',
    tw: '幫幫他！',
    ja: '彼を助けて！',
    ko: '좀 도와줘!',
    de: 'Hilf ihm!',
  },
  win: {
    zh: '山顶什么都好，就是没有厕所。',
    en: 'Lovely view up there. No loo.',
    tw: '山頂什麼都好，就是沒有廁所。',
    ja: '山頂は最高。トイレさえあれば。',
    ko: '산꼭대기는 다 좋은데 화장실이 없다.',
    de: 'Schöne Aussicht da oben. Aber kein Klo.',
  },
  hint: {
    zh: '云挡住了他的路。',
    en: 'The cloud is in his way.',
    tw: '雲擋住了他的路。',
    ja: '雲がじゃまで道が見えない。',
    ko: '구름이 길을 가리고 있어.',
    de: 'Die Wolke ist ihm im Weg.',
  },
} satisfies LevelWords;
