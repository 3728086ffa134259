/*
 * Holds the stamina dialog's texts in six languages, of which the prefab and the view take the zh
 * ones.
 */
import type { Text } from '../../language/text';

/**
 * The view picks the title: `tooLittle` when a level can't start, else `freeStamina`. `comesBack`
 * carries its own line break in each language.
 */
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
  comesBack: {
    zh: '休息一下，\n体力会自己恢复。',
    en: 'Take a break.\nEnergy comes back by itself.',
    tw: '休息一下，\n體力會自己恢復。',
    ja: 'ひと休みしよう。\n体力は自然に戻ります。',
    ko: '잠깐 쉬어요.\n체력은 저절로 돌아와요.',
    de: 'Mach mal Pause.\nEnergie kommt von selbst.',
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
