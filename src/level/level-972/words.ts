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
    zh: '狐狸说它没躲。',
    en: "The fox says it wasn't hiding.",
    tw: '狐狸說牠沒躲。',
    ja: 'キツネは隠れていないと言う。',
    ko: '여우는 안 숨었대.',
    de: 'Der Fuchs sagt, er hat sich nicht versteckt.',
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
