/*
 * Holds the prompt, win line and hint in six languages for the level's definition.
 */
import type { LevelWords } from '../../language/text';

/**
 * The win lines aren't translations of one another: Chinese, Japanese and Korean keep the cat at
 * the hole, English and German joke about desserts.
 */
export default {
  prompt: {
    zh: '找到小老鼠。',
    en: 'Find the little mouse.',
    tw: '找到小老鼠。',
    ja: '小さなネズミを見つけよう。',
    ko: '꼬마 생쥐를 찾아 줘.',
    de: 'Finde die kleine Maus.',
  },
  win: {
    zh: '猫还在洞口等着呢。',
    en: 'Cats never read the dessert menu.',
    tw: '貓還在洞口等著呢。',
    ja: '猫はまだ穴を見張っている。',
    ko: '고양이는 아직도 쥐구멍만 보고 있다.',
    de: 'Katzen lesen nie die Dessertkarte.',
  },
  hint: {
    zh: '谁的尾巴会长在甜点上？',
    en: 'Which dessert comes with a tail?',
    tw: '誰的尾巴會長在甜點上？',
    ja: 'しっぽのあるデザートなんて、あったっけ？',
    ko: '언제부터 디저트에 꼬리가 달렸지?',
    de: 'Welcher Nachtisch hat einen Schwanz?',
  },
} satisfies LevelWords;
