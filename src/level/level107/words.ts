/*
 * The texts of level 107; the hint comes from the words shared by line matching.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

/**
 * The prompt gives the direction because the rows are the stages of a story. The win line is about
 * the first one, where the fish ends on a plate.
 */
export default {
  prompt: {
    zh: '三个故事，从头讲到尾。',
    en: 'Three stories: tell them from top to bottom.',
    tw: '三個故事，從頭講到尾。',
    ja: '三つの話を、はじめから終わりまで。',
    ko: '세 이야기를 처음부터 끝까지.',
    de: 'Drei Geschichten, von Anfang bis Ende.',
  },
  win: {
    zh: '结局都很好，鱼除外。',
    en: 'They all end well. Not for the fish.',
    tw: '結局都很好，魚除外。',
    ja: 'みんなめでたし。魚のほかは。',
    ko: '모두 해피엔딩. 물고기만 빼고.',
    de: 'Alle gehen gut aus. Außer für den Fisch.',
  },
  hint: lineMatchingWords.rows,
} satisfies LevelWords;
