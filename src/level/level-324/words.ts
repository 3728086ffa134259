import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '里面藏着什么形状？',
    en: 'Which shape hides in it?',
    tw: '裡面藏著什麼形狀？',
    ja: 'どの形がかくれている？',
    ko: '어떤 모양이 숨어 있을까?',
    de: 'Welche Form steckt darin?',
  },
  win: {
    zh: '三角形最好吃。',
    en: 'The triangle tastes best.',
    tw: '三角形最好吃。',
    ja: 'いちばんおいしいのは三角。',
    ko: '세모가 제일 맛있어.',
    de: 'Das Dreieck schmeckt am besten.',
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
