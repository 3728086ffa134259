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
    zh: '月亮今天心情不一样。',
    en: 'Even the moon has moods.',
    tw: '月亮今天心情不一樣。',
    ja: '月にも気分がある。',
    ko: '달도 기분이 있지.',
    de: 'Auch der Mond hat Launen.',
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
