/*
 * Holds the texts of the lookalike level in six languages.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

/**
 * The hint is the general one for rows, so it gives away nothing about the shapes themselves.
 */
export default {
  prompt: {
    zh: '谁跟谁长得像？',
    en: 'Who looks like whom?',
    tw: '誰跟誰長得像？',
    ja: '似ているのはどれ？',
    ko: '누가 누구랑 닮았을까?',
    de: 'Wer sieht wem ähnlich?',
  },
  win: {
    zh: '妈妈也会认错。',
    en: 'Even their mothers mix them up.',
    tw: '媽媽也會認錯。',
    ja: 'お母さんでも間違える。',
    ko: '엄마도 헷갈려.',
    de: 'Sogar ihre Mütter verwechseln sie.',
  },
  hint: lineMatchingWords.rows,
} satisfies LevelWords;
