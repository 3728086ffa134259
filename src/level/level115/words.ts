import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '每家人，越来越大。',
    en: 'Each family, bigger and bigger.',
    tw: '每家人，越來越大。',
    ja: '親せき同士、だんだん大きく。',
    ko: '집안끼리, 점점 더 크게.',
    de: 'Jede Familie, immer größer.',
  },
  win: {
    zh: '过年真热闹。',
    en: 'Family dinners are loud.',
    tw: '過年真熱鬧。',
    ja: '正月はにぎやかだ。',
    ko: '명절엔 시끌벅적하지.',
    de: 'Familienfeste sind laut.',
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
