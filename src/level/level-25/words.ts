/*
 * Holds the texts of the formula level. Besides prompt, win and hint there are the pieces of the
 * formula itself and the line of the man outside, which the prefab puts into the scene.
 */
import type { LevelWords } from '../../language/text';

/**
 * The prefab reads short, plus, long and waiting by key, so renaming one here breaks the scene.
 * With satisfies the shape is checked while these keys stay known to the type.
 */
export default {
  prompt: {
    zh: '完成公式。',
    en: 'Complete the formula.',
    tw: '完成公式。',
    ja: '式を完成させよう。',
    ko: '공식을 완성해.',
    de: 'Vervollständige die Formel.',
  },
  win: {
    zh: '腿已经麻了，视频还没看完。',
    en: 'Both legs are asleep. The video goes on.',
    tw: '腿已經麻了，影片還沒看完。',
    ja: '足はしびれたのに、動画はまだ続く。',
    ko: '다리는 저린데 영상은 아직 안 끝났다.',
    de: 'Die Beine schlafen schon, das Video läuft noch.',
  },
  hint: {
    zh: '带什么进去，五分钟就变成一小时？',
    en: 'What turns five minutes in there into an hour?',
    tw: '帶什麼進去，五分鐘就變成一小時？',
    ja: '何を持って入ると、5分が1時間になる？',
    ko: '뭘 들고 들어가면 5분이 한 시간이 될까?',
    de: 'Was macht aus fünf Minuten eine Stunde?',
  },
  short: { zh: '=5min', en: '= 5 min', tw: '=5min', ja: '= 5分', ko: '= 5분', de: '= 5 min' },
  long: { zh: '=1h', en: '= 1 h', tw: '=1h', ja: '= 1時間', ko: '= 1시간', de: '= 1 h' },
  plus: { zh: '+', en: '+', tw: '+', ja: '+', ko: '+', de: '+' },
  waiting: {
    zh: '还没好吗？',
    en: 'Still in there?',
    tw: '還沒好嗎？',
    ja: 'まだ？',
    ko: '아직 멀었어?',
    de: 'Dauert es noch lange?',
  },
} satisfies LevelWords;
