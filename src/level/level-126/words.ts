import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '将衣服配对。',
    en: 'Match the clothes.',
    tw: '將衣服配對。',
    ja: '服をペアにしよう。',
    ko: '옷의 짝을 맞춰라.',
    de: 'Was gehört zusammen?',
  },
  win: {
    zh: '派对可以开始了，蛋糕归厨师管。',
    en: 'The party can start. The chef is in charge of cake.',
    tw: '派對可以開始了，蛋糕歸廚師管。',
    ja: 'パーティー開始。ケーキ係はシェフ。',
    ko: '파티 시작. 케이크는 요리사 담당.',
    de: 'Die Party kann beginnen. Für Kuchen sorgt der Koch.',
  },
  hint: {
    zh: '别看颜色，看是谁的行头。',
    en: 'Never mind the colours. Who wears what?',
    tw: '別看顏色，看是誰的行頭。',
    ja: '色ではなく、だれの衣装かで考えよう。',
    ko: '색깔 말고, 누가 입는 옷인지 봐.',
    de: 'Achte nicht auf die Farben. Wer trägt was?',
  },
} satisfies LevelWords;
