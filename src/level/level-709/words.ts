/*
 * Holds the task, the closing line and the hint of level 709 in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint has the player count the boxes, twelve, to think of months. The closing line plays on
 * the 28 in the second box.
 */
export default {
  prompt: {
    zh: 'X 是多少？',
    en: 'What is X?',
    tw: 'X 是多少？',
    ja: 'X はいくつ？',
    ko: 'X는 얼마일까?',
    de: 'Was ist X?',
  },
  win: {
    zh: '二月表示不服。',
    en: 'February feels left out.',
    tw: '二月表示不服。',
    ja: '二月だけ不満そう。',
    ko: '2월만 억울해.',
    de: 'Nur der Februar ist beleidigt.',
  },
  hint: {
    zh: '别算了。数一数有几个格子。',
    en: "Don't calculate. How many boxes are there?",
    tw: '別算了。數一數有幾個格子。',
    ja: '計算はいらない。マスはいくつ？',
    ko: '계산하지 마. 칸이 몇 개지?',
    de: 'Nicht rechnen! Wie viele Felder sind es?',
  },
} satisfies LevelWords;
