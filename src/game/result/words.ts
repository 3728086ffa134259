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
  noAds: { zh: '去广告', en: 'No ads', tw: '去廣告', ja: '広告なし', ko: '광고 제거', de: 'Werbefrei' },
} satisfies Record<string, Text>;
