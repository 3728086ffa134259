import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '捏爆所有泡泡。',
    en: 'Pop all the bubbles.',
    tw: '捏爆所有泡泡。',
    ja: 'プチプチをぜんぶつぶそう。',
    ko: '뽁뽁이를 전부 터뜨려.',
    de: 'Lass alle Blasen platzen.',
  },
  win: {
    zh: '它数着呢：三十六下。',
    en: 'It was counting along: thirty-six.',
    tw: '牠數著呢：三十六下。',
    ja: '「三十六回、ちゃんと数えたよ」',
    ko: '안에서 세고 있었다. 서른여섯 번.',
    de: 'Es hat mitgezählt: sechsunddreißig.',
  },
  hint: {
    zh: '手指滑过去，一排全破。',
    en: 'Slide along a row.',
    tw: '手指滑過去，一排全破。',
    ja: '列を指でなぞって。',
    ko: '한 줄을 쓸어 봐.',
    de: 'Streich über eine Reihe.',
  },
} satisfies LevelWords;
