/*
 * Holds the prompt, the line shown on winning and the hint, each in the same six languages. The
 * satisfies clause lets the compiler check the shape against LevelWords while the exact type of
 * the object is kept.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '拦住那个快如闪电的人。',
    en: 'Stop the one who runs like lightning.',
    tw: '攔住那個快如閃電的人。',
    ja: '稲妻のように走る人を止めて。',
    ko: '번개처럼 달리는 사람을 막아.',
    de: 'Halte den auf, der rennt wie der Blitz.',
  },
  win: {
    zh: '再快也怕滑。',
    en: 'Fast feet, slippery peel.',
    tw: '再快也怕滑。',
    ja: '速くても、すべるものはすべる。',
    ko: '아무리 빨라도 미끄러지면 끝.',
    de: 'Schnelle Füße, glatte Schale.',
  },
  hint: {
    zh: '他不看路牌，也不看脚下。',
    en: "He reads no signs and never looks where he's going.",
    tw: '他不看路牌，也不看腳下。',
    ja: '標識も足もとも見ていない。',
    ko: '표지판도 발밑도 안 봐.',
    de: 'Er achtet auf kein Schild und nicht auf den Weg.',
  },
} satisfies LevelWords;
