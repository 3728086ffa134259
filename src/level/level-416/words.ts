/*
 * Gives the parcel level its task, its closing line and its hint in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint points to the glasses, the first step: the lens stays hidden until they are on.
 */
export default {
  prompt: {
    zh: '礼物里是什么？',
    en: 'What is in the parcel?',
    tw: '禮物裡是什麼？',
    ja: 'プレゼントの中身は？',
    ko: '선물 안에 뭐가 있을까?',
    de: 'Was ist in dem Paket?',
  },
  win: {
    zh: '汪！惊喜没藏住。',
    en: 'Woof! So much for the surprise.',
    tw: '汪！驚喜沒藏住。',
    ja: 'ワン！サプライズ失敗。',
    ko: '멍! 깜짝 선물이 들켰네.',
    de: 'Wuff! So viel zur Überraschung.',
  },
  hint: {
    zh: '爷爷没戴眼镜可看不清。',
    en: 'Grandpa sees nothing without his glasses.',
    tw: '爺爺沒戴眼鏡可看不清。',
    ja: 'おじいちゃんは、メガネがないと見えない。',
    ko: '할아버지는 안경이 없으면 안 보여.',
    de: 'Ohne Brille sieht Opa gar nichts.',
  },
} satisfies LevelWords;
