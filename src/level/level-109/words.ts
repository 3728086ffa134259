import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '谁在家？',
    en: 'Who is at home?',
    tw: '誰在家？',
    ja: 'だれのおうち？',
    ko: '집에 누가 있지?',
    de: 'Wer ist zu Hause?',
  },
  win: {
    zh: '敲门前先想一想。',
    en: 'Think before you knock.',
    tw: '敲門前先想一想。',
    ja: 'ノックの前によく考えて。',
    ko: '두드리기 전에 생각해.',
    de: 'Denk nach, bevor du klopfst.',
  },
  hint: {
    zh: '左边一张，右边一张，用手指连起来。',
    en: 'One on the left, one on the right: join them with a finger.',
    tw: '左邊一張，右邊一張，用手指連起來。',
    ja: '左と右を一枚ずつ、指でつなごう。',
    ko: '왼쪽 하나, 오른쪽 하나를 손가락으로 이어.',
    de: 'Links eins, rechts eins: Verbinde sie mit dem Finger.',
  },
} satisfies LevelWords;
