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
    zh: '农场又完整了。',
    en: 'The farm is whole again.',
    tw: '農場又完整了。',
    ja: '農場が元どおり。',
    ko: '농장이 다시 온전해졌어.',
    de: 'Der Hof ist wieder ganz.',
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
