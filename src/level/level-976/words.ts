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
    zh: '一幅拼图的拼图。',
    en: 'A puzzle of a puzzle.',
    tw: '一幅拼圖的拼圖。',
    ja: 'パズルのパズル。',
    ko: '퍼즐의 퍼즐.',
    de: 'Ein Puzzle von einem Puzzle.',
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
