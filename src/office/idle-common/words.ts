/*
 * Holds the words under the four tabs in six languages; the bar's layout takes the zh entries.
 */
import type { Text } from '../../language/text';

export default {
  map: { zh: '地图', en: 'Map', tw: '地圖', ja: 'マップ', ko: '지도', de: 'Karte' },
  advisers: { zh: '顾问团', en: 'Team', tw: '顧問團', ja: 'チーム', ko: '팀', de: 'Team' },
  offices: { zh: '办公楼', en: 'Offices', tw: '辦公樓', ja: 'ビル', ko: '건물', de: 'Büros' },
  rich: { zh: '富豪榜', en: 'Rich list', tw: '富豪榜', ja: '長者番付', ko: '부자 순위', de: 'Reichenliste' },
} satisfies Record<string, Text>;
