import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '什么能帮上忙？',
    en: 'What helps?',
    tw: '什麼能幫上忙？',
    ja: '何があれば助かる？',
    ko: '뭐가 도움이 될까?',
    de: 'Was hilft?',
  },
  win: {
    zh: '全都好了。',
    en: 'All better.',
    tw: '全都好了。',
    ja: 'みんな元気になった。',
    ko: '모두 괜찮아졌어.',
    de: 'Alles wieder gut.',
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
