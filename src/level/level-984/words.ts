/*
 * Supplies prompt, win and hint in six languages, checked against LevelWords by satisfies.
 */
import type { LevelWords } from '../../language/text';

/**
 * The prompt isn't translated word for word: zh and tw count sweets where the others count cake.
 */
export default {
  prompt: {
    zh: '有糖，没糖，有糖……',
    en: 'Cake, no cake, cake...',
    tw: '有糖，沒糖，有糖……',
    ja: 'ケーキある、ない、ある…',
    ko: '케이크 있다, 없다, 있다…',
    de: 'Kuchen, kein Kuchen, Kuchen ...',
  },
  win: {
    zh: '花又开了，再问一次。',
    en: 'It has grown back. Ask again.',
    tw: '花又開了，再問一次。',
    ja: 'また咲いた。もう一度聞こう。',
    ko: '다시 피었네. 또 물어봐.',
    de: 'Sie blüht schon wieder. Frag noch mal.',
  },
  hint: {
    zh: '把花瓣一片片摘下来。',
    en: 'Pluck the petals one by one.',
    tw: '把花瓣一片片摘下來。',
    ja: '花びらを一枚ずつ取って。',
    ko: '꽃잎을 하나씩 떼어 봐.',
    de: 'Zupf die Blätter einzeln ab.',
  },
} satisfies LevelWords;
