/*
 * Holds the texts of one clothes-sorting level in six languages: the task, a line for the win and
 * a hint.
 */
import type { LevelWords } from '../../language/text';

/**
 * The check with `satisfies` makes a wrong or absent text a type error here, while the export
 * keeps its own exact type.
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
    zh: '空出来的篮子，猫早就看上了。',
    en: 'The spare basket was never spare.',
    tw: '空出來的籃子，貓早就看上了。',
    ja: '空いたカゴは、最初から猫のもの。',
    ko: '남는 바구니는 처음부터 고양이 거였다.',
    de: 'Der leere Korb war schon reserviert.',
  },
  hint: {
    zh: '只能拿最上面的。空篮子先借来用用。',
    en: 'Only the top piece moves. Put the empty basket to work.',
    tw: '只能拿最上面的。空籃子先借來用用。',
    ja: '動かせるのはいちばん上だけ。空のカゴを使おう。',
    ko: '맨 위 옷만 옮길 수 있어. 빈 바구니를 활용해 봐.',
    de: 'Nur das oberste Teil lässt sich nehmen. Nutze den leeren Korb.',
  },
} satisfies LevelWords;
