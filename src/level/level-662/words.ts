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
    zh: '钥匙画得不像。',
    en: 'Not much of a key.',
    tw: '鑰匙畫得不像。',
    ja: '鍵にしては細い。',
    ko: '열쇠치고는 가늘다.',
    de: 'Kein besonders guter Schlüssel.',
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
