/*
 * Holds the prompt, win line and hint of this level in six languages. The hint describes the plate
 * by its shape and its flight and doesn't name it, so a new translation should keep that.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '如何赶走恶犬？',
    en: 'Get rid of the fierce dog.',
    tw: '如何趕走惡犬？',
    ja: 'こわい犬を追いはらうには？',
    ko: '사나운 개를 어떻게 쫓아낼까?',
    de: 'Vertreibe den Hund.',
  },
  win: {
    zh: '今晚直接在桌上吃。盘子归它了。',
    en: 'Tonight we eat off the table.',
    tw: '今晚直接在桌上吃。盤子歸牠了。',
    ja: '今夜は皿なしで食べよう。',
    ko: '오늘 저녁은 접시 없이 먹자.',
    de: 'Heute essen wir ohne Teller.',
  },
  hint: {
    zh: '圆圆的、扁扁的，还会飞。',
    en: 'Round, flat, and it flies.',
    tw: '圓圓的、扁扁的，還會飛。',
    ja: '丸くて、平たくて、よく飛ぶもの。',
    ko: '둥글고 납작하고, 잘 날아가는 것.',
    de: 'Rund, flach, und es fliegt.',
  },
} satisfies LevelWords;
