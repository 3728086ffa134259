/*
 * Holds the texts of the travel level in six languages, with the row hint shared through the
 * line-matching component.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

/**
 * The prompt asks about the first and last rows, way and luggage.
 */
export default {
  prompt: {
    zh: '走哪条路？带上什么？',
    en: 'Which way, and what do you take along?',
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
  hint: lineMatchingWords.rows,
} satisfies LevelWords;
