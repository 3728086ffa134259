/*
 * Texts of this level: the shared full-bed words, with `win` set after the spread so that it takes
 * precedence.
 */
import fullBedWords from '../../component/full-bed/words';
import type { LevelWords } from '../../language/text';

export default {
  ...fullBedWords,
  win: {
    zh: '谁打呼噜了？',
    en: 'Who is that snoring?',
    tw: '誰打呼嚕了？',
    ja: 'いびきはだれ？',
    ko: '누가 코를 골지?',
    de: 'Wer schnarcht denn da?',
  },
} satisfies LevelWords;
