import type { Text } from '../../language/text';

export default {
  use: {
    zh: '可用于提示或跳过',
    en: 'For hints and skips',
    tw: '可用於提示或跳過',
    ja: 'ヒントとスキップに',
    ko: '힌트와 건너뛰기에',
    de: 'Für Tipps und Sprünge',
  },
} satisfies Record<string, Text>;
