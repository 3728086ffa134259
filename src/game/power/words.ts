/*
 * Supplies short labels for going back, replaying, getting stamina, seeing the answer and skipping
 * a level, each in six languages.
 */
import type { Text } from '../../language/text';

/**
 * The `satisfies` check keeps the exact keys, so a misspelt label name fails to compile.
 */
export default {
  back: { zh: '返回', en: 'Back', tw: '返回', ja: '戻る', ko: '뒤로', de: 'Zurück' },
  again: { zh: '重玩', en: 'Again', tw: '重玩', ja: 'もう一度', ko: '다시', de: 'Neu' },
  getStamina: {
    zh: '领体力',
    en: 'Energy',
    tw: '領體力',
    ja: '体力補給',
    ko: '체력 받기',
    de: 'Energie',
  },
  seeAnswer: {
    zh: '看答案',
    en: 'Answer',
    tw: '看答案',
    ja: '答え',
    ko: '답 보기',
    de: 'Lösung',
  },
  skipLevel: {
    zh: '跳关',
    en: 'Skip',
    tw: '跳關',
    ja: 'スキップ',
    ko: '건너뛰기',
    de: 'Überspringen',
  },
} satisfies Record<string, Text>;
