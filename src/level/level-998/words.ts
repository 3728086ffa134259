/*
 * Asks for better weather without saying that the forecast is the place to change it. The hint
 * gives that away and describes the missing sun by shape and colour; only the winning line hints
 * at the egg.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '让天气变好。',
    en: 'Make the weather better.',
    tw: '讓天氣變好。',
    ja: '天気をよくして。',
    ko: '날씨를 좋게 만들어 줘.',
    de: 'Mach das Wetter schöner.',
  },
  win: {
    zh: '今天的太阳是溏心的。',
    en: 'Sunny side up, all day.',
    tw: '今天的太陽是半熟的。',
    ja: '今日の太陽は半熟です。',
    ko: '오늘 해는 반숙입니다.',
    de: 'Heute: Spiegelei mit Sonnenschein.',
  },
  hint: {
    zh: '预报里缺个又圆又黄的东西。',
    en: 'The forecast lacks something round and yellow.',
    tw: '預報裡缺個又圓又黃的東西。',
    ja: '天気図には丸くて黄色いものが足りない。',
    ko: '예보에 둥글고 노란 게 빠졌어.',
    de: 'Der Karte fehlt etwas Rundes, Gelbes.',
  },
} satisfies LevelWords;
