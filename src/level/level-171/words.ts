/*
 * Holds the task, the winning line and the hint in six languages, for prefab.ts to pass on to
 * level().
 */
import type { LevelWords } from '../../language/text';

/**
 * The type is only checked here, not imposed: a missing or misspelt required key is an error when
 * compiling.
 */
export default {
  prompt: {
    zh: '帮助小动物们。',
    en: 'Help the animals.',
    tw: '幫助小動物們。',
    ja: '動物たちを助けよう。',
    ko: '동물들을 도와줘.',
    de: 'Hilf den Tieren.',
  },
  win: {
    zh: '大家都躲好了，雨就停了。',
    en: 'Everybody is dry, so the rain stops.',
    tw: '大家都躲好了，雨就停了。',
    ja: 'みんな雨宿りできたとたんに、雨がやんだ。',
    ko: '다들 비를 피하니까 그제야 그친다.',
    de: 'Kaum sind alle im Trockenen, hört es auf.',
  },
  hint: {
    zh: '小鸟不敢回家，因为楼下有狗。',
    en: "The bird won't go home while there is a dog at its door.",
    tw: '小鳥不敢回家，因為樓下有狗。',
    ja: '小鳥が帰れないのは、家の下に犬がいるから。',
    ko: '새가 집에 못 가는 건 아래에 개가 있어서야.',
    de: 'Der Vogel traut sich nicht heim: Unten steht ein Hund.',
  },
} satisfies LevelWords;
