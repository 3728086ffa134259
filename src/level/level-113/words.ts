import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '它以前是什么？',
    en: 'What did it use to be?',
    tw: '它以前是什麼？',
    ja: 'むかしは何だった？',
    ko: '예전엔 뭐였을까?',
    de: 'Was war das früher?',
  },
  win: {
    zh: '公鸡到现在还很得意。',
    en: 'The rooster is still proud of it.',
    tw: '公雞到現在還很得意。',
    ja: 'にわとりは今でもご自慢。',
    ko: '수탉은 아직도 자랑스러워해.',
    de: 'Der Hahn ist heute noch stolz darauf.',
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
