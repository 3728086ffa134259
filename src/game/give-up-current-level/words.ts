/*
 * Holds the question's three texts in six languages; `satisfies` checks every entry against Text
 * and still keeps the exact keys for those who use them.
 */
import type { Text } from '../../language/text';

export default {
  leave: { zh: '退出', en: 'Leave', tw: '退出', ja: 'やめる', ko: '나가기', de: 'Verlassen' },
  giveUp: {
    zh: '放弃当前关卡？',
    en: 'Giving up already?',
    tw: '放棄當前關卡？',
    ja: 'もうあきらめる？',
    ko: '벌써 포기해요?',
    de: 'Schon aufgeben?',
  },
  answer: {
    zh: '我想知道答案',
    en: 'Just tell me',
    tw: '我想知道答案',
    ja: '答えが知りたい',
    ko: '답을 알고 싶어요',
    de: 'Sag es mir',
  },
} satisfies Record<string, Text>;
