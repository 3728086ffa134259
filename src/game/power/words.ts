import type { Text } from '../../language/text';

export default {
  back: { zh: '返回', en: 'Back', tw: '返回', ja: '戻る', ko: '뒤로', de: 'Zurück' },
  again: { zh: '重玩', en: 'Again', tw: '重玩', ja: 'もう一度', ko: '다시', de: 'Nochmal' },
  getStamina: {
    zh: '领体力',
    en: 'Get energy',
    tw: '領體力',
    ja: '体力をもらう',
    ko: '체력 받기',
    de: 'Energie holen',
  },
  seeAnswer: {
    zh: '看答案',
    en: 'See the answer',
    tw: '看答案',
    ja: '答えを見る',
    ko: '답 보기',
    de: 'Lösung zeigen',
  },
  skipLevel: {
    zh: '跳关',
    en: 'Skip level',
    tw: '跳關',
    ja: '飛ばす',
    ko: '단계 건너뛰기',
    de: 'Level überspringen',
  },
} satisfies Record<string, Text>;
