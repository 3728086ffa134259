import type { Text } from '../../language/text';

export default {
  tooLittle: {
    zh: '体力不足',
    en: 'Out of energy',
    tw: '體力不足',
    ja: '体力が足りない',
    ko: '체력 부족',
    de: 'Keine Energie',
  },
  freeStamina: {
    zh: '免费领体力',
    en: 'Free energy',
    tw: '免費領體力',
    ja: '無料で補給',
    ko: '무료 체력',
    de: 'Gratis-Energie',
  },
  take: {
    zh: '领取体力',
    en: 'Top up',
    tw: '領取體力',
    ja: '体力補給',
    ko: '체력 받기',
    de: 'Auftanken',
  },
  gift: { zh: '+5体力', en: '+5 energy', tw: '+5體力', ja: '体力+5', ko: '체력 +5', de: '+5 Energie' },
} satisfies Record<string, Text>;
