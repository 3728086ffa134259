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
    zh: '没了泡泡，花瓶开始紧张了。',
    en: 'Now the vase is nervous.',
    tw: '沒了泡泡，花瓶開始緊張了。',
    ja: '花びんは急に不安になった。',
    ko: '이제 꽃병이 불안해한다.',
    de: 'Jetzt ist die Vase nervös.',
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
