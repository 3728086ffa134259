/*
 * Holds the texts in six languages, and the hint gives away the rule by which the scene is built.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint is true only while the four cats keep their shade child and the odd one has none.
 */
export default {
  prompt: {
    zh: '哪只猫不一样？',
    en: 'Which cat is different?',
    tw: '哪隻貓不一樣？',
    ja: 'ちがう猫はどれ？',
    ko: '어느 고양이가 다를까?',
    de: 'Welche Katze ist anders?',
  },
  win: {
    zh: '它是地毯上的图案。',
    en: 'That one is part of the rug.',
    tw: '牠是地毯上的圖案。',
    ja: 'それは絨毯の柄だった。',
    ko: '그건 양탄자 무늬였어.',
    de: 'Die gehört zum Teppich.',
  },
  hint: {
    zh: '真猫都有影子。',
    en: 'Real cats have a shadow.',
    tw: '真貓都有影子。',
    ja: '本物の猫には影がある。',
    ko: '진짜 고양이는 그림자가 있어.',
    de: 'Echte Katzen haben einen Schatten.',
  },
} satisfies LevelWords;
