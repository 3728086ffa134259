import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '谁离不开谁？',
    en: 'One is no good without the other.',
    tw: '誰離不開誰？',
    ja: 'いつもいっしょなのは、どれとどれ？',
    ko: '뭐랑 뭐가 늘 함께일까?',
    de: 'Eins ohne das andere taugt nichts.',
  },
  win: {
    zh: '总算凑齐了。',
    en: 'Together at last.',
    tw: '總算湊齊了。',
    ja: 'やっとそろった。',
    ko: '드디어 다 모였다.',
    de: 'Endlich vereint.',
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
