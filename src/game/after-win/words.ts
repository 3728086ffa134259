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
  next: { zh: '下一关', en: 'Next', tw: '下一關', ja: '次へ', ko: '다음', de: 'Weiter' },
  share: { zh: '分享', en: 'Share', tw: '分享', ja: 'シェア', ko: '공유', de: 'Teilen' },
  hot: { zh: '上热门', en: 'Go viral', tw: '上熱門', ja: 'バズらせる', ko: '인기 도전', de: 'Viral gehen' },
} satisfies Record<string, Text>;
