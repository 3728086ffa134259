/*
 * Supplies the texts of the level with the two party photos, keyed first by occasion and then by
 * language.
 */
import type { LevelWords } from '../../language/text';

/**
 * The prompt names the number of differences in words or digits, so it has to change whenever the
 * number of SPOTS does.
 */
export default {
  prompt: {
    zh: '找出五处不同。',
    en: 'Find five differences.',
    tw: '找出五處不同。',
    ja: '5つの違いを見つけよう。',
    ko: '다른 곳 다섯 군데를 찾아 봐.',
    de: 'Finde 5 Unterschiede.',
  },
  win: {
    zh: '大家都到齐了，就等你来切蛋糕。',
    en: 'Everybody is here. You may cut the cake.',
    tw: '大家都到齊了，就等你來切蛋糕。',
    ja: '全員集合。ケーキを切るのは、あなた。',
    ko: '모두 모였다. 케이크는 네가 자를 차례.',
    de: 'Alle sind da. Den Kuchen darfst du anschneiden.',
  },
  hint: {
    zh: '看看谁的帽子、谁的气球，还有谁躲在桌下。',
    en: 'Look at hats and balloons, and under the table.',
    tw: '看看誰的帽子、誰的氣球，還有誰躲在桌下。',
    ja: '帽子、風船、それから机の下も見てみて。',
    ko: '모자와 풍선, 그리고 식탁 밑도 살펴봐.',
    de: 'Achte auf Hüte und Ballons, und schau unter den Tisch.',
  },
} satisfies LevelWords;
