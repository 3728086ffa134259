/*
 * Texts of the race level in six languages. The hint says that start and finish are one line, from
 * which it follows that whoever has barely started is nearest; the winning line lets the snail be
 * right.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '谁离终点最近？',
    en: 'Who is nearest to the finish?',
    tw: '誰離終點最近？',
    ja: 'ゴールにいちばん近いのはだれ？',
    ko: '결승선에 가장 가까운 건 누구?',
    de: 'Wer ist dem Ziel am nächsten?',
  },
  win: {
    zh: '蜗牛：我说过我快到了。',
    en: 'The snail always said it was nearly there.',
    tw: '蝸牛：我說過我快到了。',
    ja: 'カタツムリ「もうすぐだって言ったでしょ」',
    ko: '달팽이: 거의 다 왔다고 했잖아.',
    de: 'Die Schnecke sagte doch, sie sei fast da.',
  },
  hint: {
    zh: '起点和终点是同一条线。',
    en: 'Start and finish are the same line.',
    tw: '起點和終點是同一條線。',
    ja: 'スタートとゴールは同じ線。',
    ko: '출발선과 결승선은 같은 줄이야.',
    de: 'Start und Ziel sind dieselbe Linie.',
  },
} satisfies LevelWords;
