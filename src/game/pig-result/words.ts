import type { Text } from '../../language/text';

export default {
  passed: {
    zh: '恭喜过关',
    en: 'Well done!',
    tw: '恭喜過關',
    ja: 'おみごと！',
    ko: '축하해요!',
    de: 'Glückwunsch!',
  },
  gift: {
    zh: '礼包奖励: %d%',
    en: 'Gift: %d%',
    tw: '禮包獎勵: %d%',
    ja: 'ごほうび：%d%',
    ko: '선물: %d%',
    de: 'Geschenk: %d%',
  },
  watch: {
    zh: '观看视频，补充%d体力',
    en: 'Watch a video, get %d energy',
    tw: '觀看影片，補充%d體力',
    ja: '動画を見て体力+%d',
    ko: '영상 보고 체력 %d 받기',
    de: 'Video ansehen: %d Energie',
  },
  restart: { zh: '重玩', en: 'Again', tw: '重玩', ja: 'もう一度', ko: '다시', de: 'Neu' },
} satisfies Record<string, Text>;
