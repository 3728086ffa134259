/*
 * Supplies the prompt, win and hint texts for the sleepless baby, in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The prompt gives the trouble and the hint its cause; neither mentions the curtains.
 */
export default {
  prompt: {
    zh: '宝宝睡不着。',
    en: "The baby can't sleep.",
    tw: '寶寶睡不著。',
    ja: '赤ちゃんが眠れない。',
    ko: '아기가 잠을 못 자.',
    de: 'Das Baby schläft nicht.',
  },
  win: {
    zh: '嘘，晚安。',
    en: 'Hush. Good night.',
    tw: '噓，晚安。',
    ja: 'しーっ、おやすみ。',
    ko: '쉿, 잘 자.',
    de: 'Pst. Gute Nacht.',
  },
  hint: {
    zh: '太亮了。',
    en: 'It is far too bright in here.',
    tw: '太亮了。',
    ja: '明るすぎる。',
    ko: '너무 밝아.',
    de: 'Hier ist es viel zu hell.',
  },
} satisfies LevelWords;
