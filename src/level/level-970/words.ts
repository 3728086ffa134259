/*
 * Takes the shared jigsaw words and puts its own win line last, so that it prevails.
 */
import jigsawWords from '../../component/jigsaw/words';
import type { LevelWords } from '../../language/text';

export default {
  ...jigsawWords,
  win: {
    zh: '蜡烛可以吹了。',
    en: 'Now blow out the candles.',
    tw: '蠟燭可以吹了。',
    ja: 'ろうそくを消していいよ。',
    ko: '이제 촛불을 꺼도 돼.',
    de: 'Jetzt darfst du pusten.',
  },
} satisfies LevelWords;
