/*
 * Holds the texts of the broomstick puzzle in six languages, with the type check at the end
 * keeping them to the shape of LevelWords.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint counts on the bristles and the lamp being in the picture before the stroke.
 */
export default {
  prompt: {
    zh: '女巫骑的是什么？画出来。',
    en: 'What is the witch riding? Draw it.',
    tw: '女巫騎的是什麼？畫出來。',
    ja: '魔女が乗っているのは何？かいてみて。',
    ko: '마녀가 탄 건 뭘까? 그려 봐.',
    de: 'Worauf reitet die Hexe? Zeichne es.',
  },
  win: {
    zh: '差点就掉下去了。',
    en: 'Just in time. She was about to look down.',
    tw: '差點就掉下去了。',
    ja: 'もう少しで落ちるところだった。',
    ko: '하마터면 떨어질 뻔했다.',
    de: 'Gerade noch! Fast hätte sie nach unten geschaut.',
  },
  hint: {
    zh: '刷子已经有了，灯也挂着。中间呢？',
    en: 'There are bristles, and a lamp. And between them?',
    tw: '刷子已經有了，燈也掛著。中間呢？',
    ja: '穂先はある。ランプもある。その間は？',
    ko: '솔도 있고 등불도 있어. 그 사이는?',
    de: 'Borsten sind da, eine Lampe auch. Und dazwischen?',
  },
} satisfies LevelWords;
