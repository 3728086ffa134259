import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '找出不同的那一个。',
    en: 'Find the odd one out.',
    tw: '找出不同的那一個。',
    ja: 'ちがうのはどれ？',
    ko: '다른 하나를 찾아.',
    de: 'Finde den Außenseiter.',
  },
  win: {
    zh: '迟到半小时。',
    en: 'Half an hour late.',
    tw: '遲到半小時。',
    ja: '三十分の遅刻。',
    ko: '삼십 분 지각.',
    de: 'Eine halbe Stunde zu spät.',
  },
  hint: {
    zh: '一排一排地看。',
    en: 'Go through them row by row.',
    tw: '一排一排地看。',
    ja: '一列ずつ見ていこう。',
    ko: '한 줄씩 살펴봐.',
    de: 'Schau Reihe für Reihe.',
  },
} satisfies LevelWords;
