import type { Text } from '../../language/text';

export default {
  leave: { zh: '退出', en: 'Leave', tw: '退出', ja: 'やめる', ko: '나가기', de: 'Verlassen' },
  giveUp: {
    zh: '放弃当前关卡？',
    en: 'Give up on this level?',
    tw: '放棄當前關卡？',
    ja: 'このステージをあきらめる？',
    ko: '이 단계를 포기할까요?',
    de: 'Dieses Level aufgeben?',
  },
  answer: {
    zh: '我想知道答案',
    en: 'Show me the answer',
    tw: '我想知道答案',
    ja: '答えが知りたい',
    ko: '답을 알고 싶어요',
    de: 'Zeig mir die Lösung',
  },
} satisfies Record<string, Text>;
