/*
 * Holds the prompt, the win line and the hint for matching products to animals, each in six
 * languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint gives away the last column, from the candle to the bee, so it depends on that chain.
 */
export default {
  prompt: {
    zh: '这是谁的功劳？',
    en: 'Who do we owe these to?',
    tw: '這是誰的功勞？',
    ja: 'だれのおかげ？',
    ko: '누구 덕분일까?',
    de: 'Wem verdanken wir das?',
  },
  win: {
    zh: '五一也该给它们放假。',
    en: 'They deserve a day off, too.',
    tw: '勞動節也該給牠們放假。',
    ja: 'みんなにも休みをあげよう。',
    ko: '얘들도 하루 쉬어야지.',
    de: 'Auch sie haben einen freien Tag verdient.',
  },
  hint: {
    zh: '蜡烛原来住在蜂巢里。',
    en: 'Candles begin in a beehive.',
    tw: '蠟燭原來住在蜂巢裡。',
    ja: 'ろうそくは、もともと蜂の巣にあった。',
    ko: '양초는 원래 벌집에 있었어.',
    de: 'Kerzen beginnen im Bienenstock.',
  },
} satisfies LevelWords;
