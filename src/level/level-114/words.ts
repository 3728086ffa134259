import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '少了什么？',
    en: 'What is missing?',
    tw: '少了什麼？',
    ja: '足りないものは？',
    ko: '뭐가 빠졌지?',
    de: 'Was fehlt hier?',
  },
  win: {
    zh: '这下齐了。',
    en: 'Now it is complete.',
    tw: '這下齊了。',
    ja: 'これで完成。',
    ko: '이제 완벽해.',
    de: 'Jetzt ist alles komplett.',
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
