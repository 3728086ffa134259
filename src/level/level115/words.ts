import lineMatchingWords from '../../component/line-matching/words';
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
  hint: lineMatchingWords.rows,
} satisfies LevelWords;
