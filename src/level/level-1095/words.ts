/*
 * Supplies the prompt, the win line and the hint of the snowman level in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * `satisfies` makes the compiler check these texts against LevelWords, while the export keeps its
 * own narrower type.
 */
export default {
  prompt: {
    zh: '让雪人快点融化。',
    en: 'Make the snowman melt, and fast.',
    tw: '讓雪人快點融化。',
    ja: '雪だるまを早くとかそう。',
    ko: '눈사람을 빨리 녹여 줘.',
    de: 'Bring den Schneemann schnell zum Schmelzen.',
  },
  win: {
    zh: '一封信，心就化了。',
    en: 'One letter, and he just melted away.',
    tw: '一封信，心就化了。',
    ja: '手紙一通で、とろけてしまった。',
    ko: '편지 한 통에 사르르 녹아 버렸다.',
    de: 'Ein Brief, und er schmolz dahin.',
  },
  hint: {
    zh: '最暖的东西，不一定要插电。',
    en: "The warmest thing here doesn't need a plug.",
    tw: '最暖的東西，不一定要插電。',
    ja: 'いちばんあたたかいものに、電気はいらない。',
    ko: '가장 따뜻한 건 전기가 필요 없어.',
    de: 'Das Wärmste hier braucht keinen Strom.',
  },
} satisfies LevelWords;
