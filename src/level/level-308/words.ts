import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '走哪条路？带上什么？',
    en: 'Which way, and what must not be missing?',
    tw: '走哪條路？帶上什麼？',
    ja: 'どの道を行く？忘れ物は？',
    ko: '어느 길로 가고, 뭘 챙길까?',
    de: 'Welcher Weg, und was darf nicht fehlen?',
  },
  win: {
    zh: '一路平安。',
    en: 'Have a good trip.',
    tw: '一路平安。',
    ja: 'よい旅を。',
    ko: '잘 다녀와.',
    de: 'Gute Reise.',
  },
  hint: {
    zh: '每排选一张，从上到下连起来。',
    en: 'One card of each row, from top to bottom.',
    tw: '每排選一張，從上到下連起來。',
    ja: '一列から一枚ずつ、上から下へつなごう。',
    ko: '줄마다 한 장씩, 위에서 아래로 이어.',
    de: 'Aus jeder Reihe eine Karte, von oben nach unten.',
  },
} satisfies LevelWords;
