import type { Text } from '../../language/text';

/** What several pages after a win say. */
export default {
  passed: {
    zh: '成功通关',
    en: 'Nailed it!',
    tw: '成功過關',
    ja: 'クリア！',
    ko: '클리어!',
    de: 'Geschafft!',
  },
  skipped: {
    zh: '跳过啦！',
    en: 'Moving on!',
    tw: '跳過啦！',
    ja: 'スキップ！',
    ko: '건너뛰기!',
    de: "Weiter geht's!",
  },
  unseen: {
    zh: '放心，谁也没看见。',
    en: 'Nobody saw a thing.',
    tw: '放心，誰也沒看見。',
    ja: '大丈夫、だれも見てない。',
    ko: '괜찮아요, 아무도 못 봤어요.',
    de: 'Keiner hat was gesehen.',
  },
  next: { zh: '下一关', en: 'Next', tw: '下一關', ja: '次へ', ko: '다음', de: 'Weiter' },
  share: { zh: '分享', en: 'Share', tw: '分享', ja: 'シェア', ko: '공유', de: 'Teilen' },
  hot: { zh: '上热门', en: 'Go viral', tw: '上熱門', ja: 'バズらせる', ko: '인기 도전', de: 'Viral gehen' },
} satisfies Record<string, Text>;
