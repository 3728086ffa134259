/*
 * Reuses the shared jigsaw words and sets the win line after the spread, so it prevails.
 */
import jigsawWords from '../../component/jigsaw/words';
import type { LevelWords } from '../../language/text';

export default {
  ...jigsawWords,
  win: {
    zh: '农场又完整了。',
    en: 'The farm is whole again.',
    tw: '農場又完整了。',
    ja: '農場が元どおり。',
    ko: '농장이 다시 온전해졌어.',
    de: 'Der Hof ist wieder ganz.',
  },
} satisfies LevelWords;
