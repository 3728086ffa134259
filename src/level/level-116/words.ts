/*
 * Holds the texts of the sorting level with the hen, in the same six languages for task, win and
 * hint.
 */
import type { LevelWords } from '../../language/text';

/**
 * The egg in the win line is the one in the picture given to the rules as `guestHappy`.
 */
export default {
  prompt: {
    zh: '将衣服按颜色分类。',
    en: 'Sort the clothes by colour.',
    tw: '將衣服按顏色分類。',
    ja: '服を色ごとに分けよう。',
    ko: '옷을 색깔별로 정리해 줘.',
    de: 'Sortiere die Wäsche nach Farben.',
  },
  win: {
    zh: '三种颜色，外加一个蛋。',
    en: 'Three colours, and one egg.',
    tw: '三種顏色，外加一顆蛋。',
    ja: '三色そろって、たまごが一つ。',
    ko: '세 가지 색, 그리고 달걀 하나.',
    de: 'Drei Farben und ein Ei.',
  },
  hint: {
    zh: '先把一种颜色凑到空篮子里。',
    en: 'Gather one colour in the empty basket first.',
    tw: '先把一種顏色湊到空籃子裡。',
    ja: 'まず一色を空のカゴに集めよう。',
    ko: '먼저 한 가지 색을 빈 바구니에 모아 봐.',
    de: 'Sammle zuerst eine Farbe im leeren Korb.',
  },
} satisfies LevelWords;
