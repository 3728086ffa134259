/*
 * Supplies the prompt, win and hint texts for the snowballs, in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The prompt says find, but the biggest has to be made; the hint points there without mentioning
 * merging.
 */
export default {
  prompt: {
    zh: '找出最大的雪球。',
    en: 'Find the biggest snowball.',
    tw: '找出最大的雪球。',
    ja: 'いちばん大きい雪玉はどれ？',
    ko: '가장 큰 눈덩이를 찾아.',
    de: 'Finde den größten Schneeball.',
  },
  win: {
    zh: '没有最大，只有更大。',
    en: 'Big is what you make of it.',
    tw: '沒有最大，只有更大。',
    ja: '大きさは作るものだ。',
    ko: '크기는 만들기 나름.',
    de: 'Größe ist Ansichtssache.',
  },
  hint: {
    zh: '雪球还能更大。',
    en: 'It could be bigger still.',
    tw: '雪球還能更大。',
    ja: '雪玉はもっと大きくなる。',
    ko: '눈덩이는 더 커질 수 있어.',
    de: 'Es geht noch größer.',
  },
} satisfies LevelWords;
