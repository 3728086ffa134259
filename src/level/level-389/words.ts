/*
 * Holds the texts of this level by language, with one more entry than usual: the pattern for the
 * label over the bar. level.ts fills that in whenever the score changes.
 */
import type { LevelWords } from '../../language/text';

/**
 * Every version of cool needs its %d, which takes the share in whole percent: 0.9 gives 90. The
 * sign after it is plain text.
 */
export default {
  prompt: {
    zh: '太阳好大！给雪人换身衣服。',
    en: 'What a hot day! Find the snowman something to wear.',
    tw: '太陽好大！給雪人換身衣服。',
    ja: '暑い！雪だるまに着るものを。',
    ko: '너무 더워! 눈사람에게 옷을 골라 줘.',
    de: 'Was für eine Hitze! Zieh den Schneemann richtig an.',
  },
  win: {
    zh: '今年夏天，流行穿冰箱。',
    en: 'This summer, everybody wears a fridge.',
    tw: '今年夏天，流行穿冰箱。',
    ja: 'この夏の流行は、冷蔵庫。',
    ko: '올여름 유행은 냉장고다.',
    de: 'Diesen Sommer trägt man Kühlschrank.',
  },
  hint: {
    zh: '好看没用，要凉快。',
    en: "It doesn't have to be pretty. It has to be cold.",
    tw: '好看沒用，要涼快。',
    ja: '見た目より、冷たさ。',
    ko: '예쁜 것보다 시원한 것.',
    de: 'Schön ist egal. Kalt muss es sein.',
  },
  cool: {
    zh: '凉爽度 %d%',
    en: 'Coolness %d%',
    tw: '涼爽度 %d%',
    ja: 'ひんやり度 %d%',
    ko: '시원함 %d%',
    de: 'Kühle %d%',
  },
} satisfies LevelWords;
