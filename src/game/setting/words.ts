/*
 * Holds the texts of the settings in six languages. The prefab takes most of them as they are,
 * while the view sets `on` and `off` at each turn of a switch and fills `service` with the
 * contact.
 */
import type { Text } from '../../language/text';

/**
 * Each language of `service` needs its one %s, or the contact would be missing from the line.
 */
export default {
  title: { zh: '设置', en: 'Settings', tw: '設定', ja: '設定', ko: '설정', de: 'Optionen' },
  vibration: { zh: '震动', en: 'Vibration', tw: '震動', ja: 'バイブ', ko: '진동', de: 'Vibration' },
  sound: { zh: '声音', en: 'Sound', tw: '聲音', ja: 'サウンド', ko: '소리', de: 'Ton' },
  on: { zh: '开', en: 'On', tw: '開', ja: 'オン', ko: '켬', de: 'An' },
  off: { zh: '关', en: 'Off', tw: '關', ja: 'オフ', ko: '끔', de: 'Aus' },
  noAds: {
    zh: '去除广告',
    en: 'No more ads',
    tw: '移除廣告',
    ja: '広告なし',
    ko: '광고 제거',
    de: 'Werbefrei',
  },
  buy: { zh: '购买', en: 'Buy', tw: '購買', ja: '購入', ko: '구매', de: 'Kaufen' },
  restore: {
    zh: '恢复购买',
    en: 'Restore',
    tw: '恢復購買',
    ja: '購入を復元',
    ko: '구매 복원',
    de: 'Wiederherstellen',
  },
  bought: { zh: '已购买', en: 'Bought', tw: '已購買', ja: '購入済み', ko: '구매 완료', de: 'Gekauft' },
  service: {
    zh: '客服：%s',
    en: 'Help: %s',
    tw: '客服：%s',
    ja: 'サポート：%s',
    ko: '고객센터: %s',
    de: 'Hilfe: %s',
  },
} satisfies Record<string, Text>;
