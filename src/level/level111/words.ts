/*
 * The texts of level 111, with the hint shared by line matching.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

/**
 * The prompt asks for the festival, which no picture names: it is what the three of a column have
 * in common.
 */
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
  hint: lineMatchingWords.rows,
} satisfies LevelWords;
