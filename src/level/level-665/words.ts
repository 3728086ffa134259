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
    zh: '它多背了一个包。',
    en: 'It packed for two.',
    tw: '牠多背了一個包。',
    ja: '荷物が一つ多い。',
    ko: '짐이 하나 더 있네.',
    de: 'Es hat doppelt gepackt.',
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
