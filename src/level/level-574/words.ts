import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '帮他钓到鱼。',
    en: 'Help him catch a fish.',
    tw: '幫他釣到魚。',
    ja: '魚が釣れるように手伝って。',
    ko: '물고기를 낚게 도와줘.',
    de: 'Hilf ihm, einen Fisch zu fangen.',
  },
  win: {
    zh: '苹果也松了一口气。',
    en: 'The apple is relieved, too.',
    tw: '蘋果也鬆了一口氣。',
    ja: 'リンゴもほっとしている。',
    ko: '사과도 한숨 돌렸다.',
    de: 'Auch der Apfel ist erleichtert.',
  },
  hint: {
    zh: '鱼不吃苹果，可是苹果里有什么？',
    en: "Fish don't eat apples. But what lives in one?",
    tw: '魚不吃蘋果，可是蘋果裡有什麼？',
    ja: '魚はリンゴを食べない。でも、中には？',
    ko: '물고기는 사과를 안 먹어. 그런데 사과 속에는?',
    de: 'Fische mögen keine Äpfel. Aber wer wohnt darin?',
  },
} satisfies LevelWords;
