import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '把画拼好。',
    en: 'Put the picture together.',
    tw: '把畫拼好。',
    ja: '絵を完成させて。',
    ko: '그림을 맞춰 줘.',
    de: 'Setz das Bild zusammen.',
  },
  win: {
    zh: '它们一直在等水。',
    en: 'They had been waiting for the water.',
    tw: '牠們一直在等水。',
    ja: '水を待っていたんだ。',
    ko: '물을 기다리고 있었대.',
    de: 'Sie haben auf das Wasser gewartet.',
  },
  hint: {
    zh: '先放最大的几块。',
    en: 'Begin with the largest pieces.',
    tw: '先放最大的幾塊。',
    ja: '大きいピースから置こう。',
    ko: '큰 조각부터 놓아 봐.',
    de: 'Fang mit den größten Teilen an.',
  },
} satisfies LevelWords;
