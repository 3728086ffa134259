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
    zh: '就它有角，还以为能混过去。',
    en: 'Who brought the horns?',
    tw: '就牠有角，還以為能混過去。',
    ja: '角があるのはだれ？',
    ko: '뿔은 누구 거야?',
    de: 'Wer hat die Hörner mitgebracht?',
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
