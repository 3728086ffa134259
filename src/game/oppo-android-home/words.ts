import type { Text } from '../../language/text';

export default {
  more: {
    zh: '更多精彩',
    en: 'More games',
    tw: '更多精彩',
    ja: '他のゲーム',
    ko: '다른 게임',
    de: 'Mehr Spiele',
  },
} satisfies Record<string, Text>;
