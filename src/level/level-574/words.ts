/*
 * Texts of the fishing level in six languages: the task, the line after winning and the hint. The
 * hint leads from the apple to what is inside without naming it; the winning line then names the
 * worm.
 */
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
    zh: '虫子搬走了，苹果招租。',
    en: 'The worm has moved out. Apple to let.',
    tw: '蟲子搬走了，蘋果招租。',
    ja: '虫は引っこした。リンゴ、空室あり。',
    ko: '벌레는 이사 갔다. 사과 세놓음.',
    de: 'Der Wurm ist ausgezogen. Apfel zu vermieten.',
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
