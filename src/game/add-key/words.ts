import type { Text } from '../../language/text';

export default {
  shop: { zh: '商店', en: 'Shop', tw: '商店', ja: 'ショップ', ko: '상점', de: 'Shop' },
  use: {
    zh: '可用于查看提示或跳过关卡',
    en: 'For hints and skips',
    tw: '可用於查看提示或跳過關卡',
    ja: 'ヒントとスキップに使えます',
    ko: '힌트와 건너뛰기에 쓸 수 있어요',
    de: 'Für Tipps und zum Überspringen',
  },
  take: {
    zh: '免费领取',
    en: 'Get it free',
    tw: '免費領取',
    ja: '無料でもらう',
    ko: '무료로 받기',
    de: 'Gratis holen',
  },
} satisfies Record<string, Text>;
