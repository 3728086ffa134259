import type { Text } from '../../language/text';

export default {
  found: {
    zh: '获得奖励!',
    en: 'Look who is here!',
    tw: '獲得獎勵!',
    ja: 'ごほうびゲット！',
    ko: '보상 획득!',
    de: 'Schau, was da ist!',
  },
  tap: {
    zh: '点击任意处收下',
    en: 'Tap to collect',
    tw: '點擊任意處收下',
    ja: 'タップで受け取る',
    ko: '탭해서 받기',
    de: 'Tippen zum Einsacken',
  },
} satisfies Record<string, Text>;
