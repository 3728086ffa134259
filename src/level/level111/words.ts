import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '过的是什么节？',
    en: 'What are they celebrating?',
    tw: '過的是什麼節？',
    ja: 'どのお祭り？',
    ko: '무슨 명절일까?',
    de: 'Welches Fest ist das?',
  },
  win: {
    zh: '天天都想过节。',
    en: 'Every day should be one.',
    tw: '天天都想過節。',
    ja: '毎日がお祭りならいいのに。',
    ko: '날마다 명절이면 좋겠다.',
    de: 'So könnte es jeden Tag sein.',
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
