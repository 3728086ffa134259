/*
 * Holds the texts of this level by language: the task, the line after the win, and a hint that
 * there is a second layer.
 */
import type { LevelWords } from '../../language/text';

/**
 * The prompt does not mention the paint; the hint does, for those who stop after the cream.
 */
export default {
  prompt: {
    zh: '让小姐姐变得好看。',
    en: 'Make her look her best.',
    tw: '讓她變漂亮。',
    ja: 'きれいにしてあげて。',
    ko: '예쁘게 해 줘.',
    de: 'Mach sie wieder hübsch.',
  },
  win: {
    zh: '派对很成功。',
    en: 'It must have been quite a party.',
    tw: '派對很成功。',
    ja: 'パーティーは大成功だったらしい。',
    ko: '파티는 대성공이었나 봐.',
    de: 'Das muss eine tolle Feier gewesen sein.',
  },
  hint: {
    zh: '奶油下面还有一层。',
    en: 'There is more under the cream.',
    tw: '奶油下面還有一層。',
    ja: 'クリームの下に、もう一枚。',
    ko: '크림 밑에 한 겹 더 있어.',
    de: 'Unter der Sahne ist noch etwas.',
  },
} satisfies LevelWords;
