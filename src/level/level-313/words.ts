/*
 * Holds the texts of the counting level in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint points to the auto rickshaw in the chain for three, and the win line to the eyes in the
 * chain for two.
 */
export default {
  prompt: {
    zh: '数一数，连一连。',
    en: 'Count and connect.',
    tw: '數一數，連一連。',
    ja: '数えてつなごう。',
    ko: '세어서 이어 봐.',
    de: 'Zähle und verbinde.',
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
