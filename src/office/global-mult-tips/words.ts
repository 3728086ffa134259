/*
 * Holds the clover dialog's title, explanation and button text in six languages; the prefab takes
 * the zh ones.
 */
import type { Text } from '../../language/text';

/**
 * The check against Text keeps the exact keys, so a mistyped words.luck fails to compile.
 */
export default {
  luck: {
    zh: '幸运四叶草',
    en: 'Lucky clover',
    tw: '幸運四葉草',
    ja: '幸運のクローバー',
    ko: '행운의 클로버',
    de: 'Glücksklee',
  },
  told: {
    zh: '四叶草让所有收入翻倍。解开谜题，就能在地图上找到它。',
    en: 'Clover multiplies everything you earn. It grows on the map, next to solved puzzles.',
    tw: '四葉草讓所有收入翻倍。解開謎題，就能在地圖上找到它。',
    ja: 'クローバーは全収入を何倍にも。ナゾを解くとマップで見つかります。',
    ko: '클로버는 모든 수입을 몇 배로 늘려요. 퍼즐을 풀면 지도에서 찾을 수 있어요.',
    de: 'Klee vervielfacht alles, was du verdienst. Er wächst auf der Karte, neben gelösten Rätseln.',
  },
  toMap: { zh: '去地图', en: 'To the map', tw: '去地圖', ja: 'マップへ', ko: '지도로', de: 'Zur Karte' },
} satisfies Record<string, Text>;
