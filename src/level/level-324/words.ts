/*
 * Supplies the texts of the shape puzzle. The win line's tasty triangle is the pizza in the middle
 * row, so it depends on that picture staying there.
 */
import lineMatchingWords from '../../component/line-matching/words';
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
  hint: lineMatchingWords.rows,
} satisfies LevelWords;
