/*
 * Holds the task, the line at the win and the hint in six languages. The win speaks of a hard cake
 * because the prefab puts the red gem there, so moving that gem would spoil the joke.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '找到藏起来的三颗宝石。',
    en: 'Find the three hidden gems.',
    tw: '找到藏起來的三顆寶石。',
    ja: 'かくされた三つの宝石を見つけて。',
    ko: '숨겨진 보석 세 개를 찾아.',
    de: 'Finde die drei versteckten Edelsteine.',
  },
  win: {
    zh: '难怪蛋糕咬不动。',
    en: "That's why the cake was so hard.",
    tw: '難怪蛋糕咬不動。',
    ja: 'どうりでケーキがかたいわけだ。',
    ko: '어쩐지 케이크가 딱딱하더라.',
    de: 'Darum war der Kuchen so hart.',
  },
  hint: {
    zh: '用放大镜照一照，在宝石上松手。',
    en: 'Look through the glass, and let go over a gem.',
    tw: '用放大鏡照一照，在寶石上鬆手。',
    ja: '虫めがねでのぞいて、宝石の上で手をはなそう。',
    ko: '돋보기로 비추다 보석 위에서 손을 놓아.',
    de: 'Schau durch die Lupe und lass über einem Stein los.',
  },
} satisfies LevelWords;
