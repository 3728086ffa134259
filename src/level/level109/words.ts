/*
 * The texts of level 109, with the hint shared by line matching.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

/**
 * The prompt is asked of the first row, and the two rows below it answer in turn.
 */
export default {
  prompt: {
    zh: '它会变成什么？',
    en: 'What becomes of it?',
    tw: '它會變成什麼？',
    ja: '何になる？',
    ko: '뭐가 될까?',
    de: 'Was wird daraus?',
  },
  win: {
    zh: '长大真快。',
    en: 'They grow up so fast.',
    tw: '長大真快。',
    ja: '大きくなるのは早い。',
    ko: '참 빨리 큰다.',
    de: 'Wie schnell sie groß werden!',
  },
  hint: lineMatchingWords.rows,
} satisfies LevelWords;
