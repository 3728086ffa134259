/*
 * The texts of level 108, with the hint shared by line matching.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

/**
 * The prompt asks for the first row: the cow, the bee and the ewe are behind everything below
 * them.
 */
export default {
  prompt: {
    zh: '谁的功劳？',
    en: 'Whose work is it?',
    tw: '誰的功勞？',
    ja: 'だれのおかげ？',
    ko: '누구 덕분일까?',
    de: 'Wem verdanken wir was?',
  },
  win: {
    zh: '谢谢大家。',
    en: 'Thanks to all of you.',
    tw: '謝謝大家。',
    ja: 'みんな、ありがとう。',
    ko: '다들 고마워.',
    de: 'Danke euch allen.',
  },
  hint: lineMatchingWords.rows,
} satisfies LevelWords;
