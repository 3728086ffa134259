/*
 * Holds the texts of level 45 in six languages: the task, the line for a win and the hint.
 */
import type { LevelWords } from '../../language/text';

/**
 * The prompt is also the fifth thing to pack: the prefab makes a draggable label of it, so its
 * length has to fit that label.
 */
export default {
  prompt: {
    zh: '把所有的东西都放到箱子。',
    en: 'Put everything into the box.',
    tw: '把所有的東西都放到箱子。',
    ja: 'ぜんぶ箱に入れて。',
    ko: '전부 다 상자에 넣어 줘.',
    de: 'Pack alles in den Karton.',
  },
  win: {
    zh: '打包完毕，题目也带走了。',
    en: 'All packed. Even the question has moved out.',
    tw: '打包完畢，題目也帶走了。',
    ja: '荷造り完了。問題文もお引っ越し。',
    ko: '포장 끝. 문제까지 이사 갔다.',
    de: 'Alles gepackt. Sogar die Frage ist ausgezogen.',
  },
  hint: {
    zh: '箱子上写着要装五件。第五件你刚刚读过。',
    en: 'The box wants five things. You have read the fifth one.',
    tw: '箱子上寫著要裝五件。第五件你讀過了。',
    ja: '箱には5つ入るはず。5つめは、さっき読んだもの。',
    ko: '상자에는 다섯 개가 들어가. 다섯 번째는 네가 읽은 거야.',
    de: 'Fünf Dinge gehören hinein. Das fünfte hast du gelesen.',
  },
} satisfies LevelWords;
