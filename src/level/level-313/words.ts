import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '数一数：轮子、灯、叶子。',
    en: 'Count wheels, lights and leaves.',
    tw: '數一數：輪子、燈、葉子。',
    ja: '数えよう。車輪、ライト、葉っぱ。',
    ko: '세어 봐. 바퀴, 불빛, 잎.',
    de: 'Zähle Räder, Lichter und Blätter.',
  },
  win: {
    zh: '眼睛也算对了。',
    en: 'You even counted the eyes.',
    tw: '眼睛也算對了。',
    ja: '目の数まで合っていた。',
    ko: '눈까지 잘 셌네.',
    de: 'Sogar die Augen stimmen.',
  },
  hint: {
    zh: '有一辆车只有三个轮子。',
    en: 'One of the cars has only three wheels.',
    tw: '有一輛車只有三個輪子。',
    ja: '車輪が三つだけの車がある。',
    ko: '바퀴가 셋뿐인 차가 있어.',
    de: 'Ein Wagen hat nur drei Räder.',
  },
} satisfies LevelWords;
