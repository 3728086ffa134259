/*
 * Holds the pig page's texts in six languages; the prefab takes the zh ones, and `satisfies`
 * checks each entry while keeping the exact keys for callers.
 */
import type { Text } from '../../language/text';

export default {
  won: {
    zh: '获得小金猪',
    en: 'A golden pig!',
    tw: '獲得小金豬',
    ja: '金のブタさん！',
    ko: '황금 돼지 획득!',
    de: 'Goldschwein!',
  },
  hit: {
    zh: '狂点砸开',
    en: 'Tap like mad!',
    tw: '狂點砸開',
    ja: '連打で割れ！',
    ko: '마구 두드려요!',
    de: 'Tipp wie wild!',
  },
  take: { zh: '获得', en: 'Get it', tw: '獲得', ja: 'もらう', ko: '받기', de: 'Holen' },
  giveUp: { zh: '放弃', en: 'No, thanks', tw: '放棄', ja: 'いらない', ko: '괜찮아요', de: 'Verzichten' },
} satisfies Record<string, Text>;
