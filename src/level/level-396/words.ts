/*
 * Holds the prompt, win line and hint in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint points from the ball to what carries it, because the rules knock a line away when the
 * ball touches it but leave it standing when the chain does.
 */
export default {
  prompt: {
    zh: '救救他！',
    en: 'Save him!',
    tw: '救救他！',
    ja: '彼を助けて！',
    ko: '어서 구해 줘!',
    de: 'Rette ihn!',
  },
  win: {
    zh: '房子没了，报纸还没看完。',
    en: 'The house is gone. The newspaper is not finished.',
    tw: '房子沒了，報紙還沒看完。',
    ja: '家はなくなった。新聞はまだ途中。',
    ko: '집은 사라졌지만 신문은 아직 덜 읽었지.',
    de: 'Das Haus ist weg. Die Zeitung ist noch nicht ausgelesen.',
  },
  hint: {
    zh: '铁球什么线都撞得飞。可是铁球挂在什么上面呢？',
    en: 'The ball knocks any line away. But what does the ball hang on?',
    tw: '鐵球什麼線都撞得飛。可是鐵球掛在什麼上面呢？',
    ja: '鉄球はどんな線もはね飛ばす。でも鉄球は何にぶら下がってる？',
    ko: '쇠공은 어떤 선이든 날려 버려. 그런데 쇠공은 어디에 매달려 있지?',
    de: 'Die Kugel schlägt jede Linie weg. Aber woran hängt die Kugel?',
  },
} satisfies LevelWords;
