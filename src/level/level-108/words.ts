import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '里面藏着什么？',
    en: 'What is inside?',
    tw: '裡面藏著什麼？',
    ja: '中に何が入ってる？',
    ko: '안에 뭐가 들었지?',
    de: 'Was steckt drin?',
  },
  win: {
    zh: '变，变，变！',
    en: 'Abracadabra!',
    tw: '變，變，變！',
    ja: 'あら、ふしぎ！',
    ko: '수리수리마수리!',
    de: 'Hokuspokus!',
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
