import type { Text } from '../../language/text';

export default {
  // For a level that has no line of its own.
  said: {
    zh: '脑洞真大！',
    en: 'What a brain!',
    tw: '腦洞真大！',
    ja: 'その発想はなかった！',
    ko: '기발한데요!',
    de: 'Was für ein Hirn!',
  },
  shareRecord: {
    zh: '分享录屏',
    en: 'Share clip',
    tw: '分享錄影',
    ja: '動画をシェア',
    ko: '영상 공유',
    de: 'Clip teilen',
  },
  noAds: { zh: '去广告', en: 'No ads', tw: '去廣告', ja: '広告なし', ko: '광고 제거', de: 'Adfrei' },
  nextTheme: {
    zh: '<color=#493222>再过</color><color=#e75066>%d</color><color=#493222>关解锁新主题！</color>',
    en: '<color=#e75066>%d</color><color=#493222> more to a new theme!</color>',
    tw: '<color=#493222>再過</color><color=#e75066>%d</color><color=#493222>關解鎖新主題！</color>',
    ja: '<color=#493222>あと</color><color=#e75066>%d</color><color=#493222>問で新テーマ！</color>',
    ko: '<color=#e75066>%d</color><color=#493222>단계만 더 깨면 새 테마!</color>',
    de: '<color=#493222>Noch </color><color=#e75066>%d</color><color=#493222> bis zum neuen Thema!</color>',
  },
  nextFans: {
    zh: '<color=#493222>再过</color><color=#e75066>%d</color><color=#493222>关解锁新粉丝！</color>',
    en: '<color=#e75066>%d</color><color=#493222> more to a new fan!</color>',
    tw: '<color=#493222>再過</color><color=#e75066>%d</color><color=#493222>關解鎖新粉絲！</color>',
    ja: '<color=#493222>あと</color><color=#e75066>%d</color><color=#493222>問で新しいファン！</color>',
    ko: '<color=#e75066>%d</color><color=#493222>단계만 더 깨면 새 팬!</color>',
    de: '<color=#493222>Noch </color><color=#e75066>%d</color><color=#493222> bis zum neuen Fan!</color>',
  },
} satisfies Record<string, Text>;
