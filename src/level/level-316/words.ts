/*
 * Holds the texts of the material level in six languages, with the shared row hint.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

/**
 * The stone face in the win line is the moai from the middle of the rock chain.
 */
export default {
  prompt: {
    zh: '它们是用什么做的？',
    en: 'What are they made of?',
    tw: '它們是用什麼做的？',
    ja: '何でできている？',
    ko: '무엇으로 만들었을까?',
    de: 'Woraus sind sie gemacht?',
  },
  win: {
    zh: '石头脸上没有表情，心里很高兴。',
    en: 'The stone face is smiling inside.',
    tw: '石頭臉上沒有表情，心裡很高興。',
    ja: '石の顔も心の中では笑っている。',
    ko: '돌 얼굴도 속으로는 웃고 있어.',
    de: 'Das Steingesicht freut sich innerlich.',
  },
  hint: lineMatchingWords.rows,
} satisfies LevelWords;
