/*
 * Texts for the family chains; the hint comes from the line matching component.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

/**
 * The prompt gives the order, small to big, which the rows follow downwards.
 */
export default {
  prompt: {
    zh: '一家一家，从小到大连起来。',
    en: 'Join each family, from small to big.',
    tw: '一家一家，從小到大連起來。',
    ja: '親せき同士を、小さい順につなごう。',
    ko: '집안끼리, 작은 것부터 차례로 이어 줘.',
    de: 'Verbinde jede Familie, von klein nach groß.',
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
