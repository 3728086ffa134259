/*
 * Gives the cake level its prompt, winning line and hint in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint holds only while the picture agrees: the mushrooms and the strawberry are beardless
 * too, so it narrows the search without settling it.
 */
export default {
  prompt: {
    zh: '找到草莓蛋糕。',
    en: 'Find the strawberry cake.',
    tw: '找到草莓蛋糕。',
    ja: 'イチゴのケーキを探そう。',
    ko: '딸기 케이크를 찾아 줘.',
    de: 'Finde den Erdbeerkuchen.',
  },
  win: {
    zh: '圣诞老人们：我们也在找它。',
    en: 'The Santas had been looking for it, too.',
    tw: '聖誕老人們：我們也在找它。',
    ja: 'サンタたちも探していたらしい。',
    ko: '산타들도 찾고 있었다.',
    de: 'Die Weihnachtsmänner hatten ihn auch schon gesucht.',
  },
  hint: {
    zh: '红白相间，但没有胡子。',
    en: 'Red and white, but no beard.',
    tw: '紅白相間，但沒有鬍子。',
    ja: '赤と白。でも、ひげはない。',
    ko: '빨갛고 하얗지만 수염은 없어.',
    de: 'Rot und weiß, aber ohne Bart.',
  },
} satisfies LevelWords;
