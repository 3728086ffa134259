import type { Text } from '../../language/text';

export default {
  watchHint: {
    zh: '是否需要观看提示？',
    en: 'Watch a video for a hint?',
    tw: '是否需要觀看提示？',
    ja: '動画を見てヒントをもらう？',
    ko: '영상을 보고 힌트를 받을까요?',
    de: 'Video ansehen für einen Tipp?',
  },
  no: { zh: '不看', en: 'No', tw: '不看', ja: '見ない', ko: '안 볼래요', de: 'Nein' },
  yes: { zh: '看', en: 'Watch', tw: '看', ja: '見る', ko: '볼래요', de: 'Ja' },
  skipLevel: {
    zh: '是否想跳过该关卡?',
    en: 'Skip this one?',
    tw: '是否想跳過該關卡?',
    ja: 'この問題を飛ばす？',
    ko: '이 단계를 건너뛸까요?',
    de: 'Level überspringen?',
  },
  noSkip: { zh: '不用', en: 'No', tw: '不用', ja: 'いいえ', ko: '아니요', de: 'Nein' },
} satisfies Record<string, Text>;
