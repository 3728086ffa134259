/*
 * Holds the task, the closing line and the hint of level 708 in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint states the whole rule: a cell takes the colour of the topmost block, and how high the
 * pile is doesn't matter.
 */
export default {
  prompt: {
    zh: '小鸟从上面看到了什么？',
    en: 'What does the bird see from above?',
    tw: '小鳥從上面看到了什麼？',
    ja: '鳥から見るとどんな形？',
    ko: '새가 위에서 본 모습은?',
    de: 'Was sieht der Vogel von oben?',
  },
  win: {
    zh: '风景不错，就是有点方。',
    en: 'Nice view. A bit square.',
    tw: '風景不錯，就是有點方。',
    ja: 'いい眺め。ちょっと四角いけど。',
    ko: '경치 좋네. 좀 네모나지만.',
    de: 'Schöne Aussicht, nur etwas eckig.',
  },
  hint: {
    zh: '只看每一摞最上面的颜色。',
    en: 'Only the top of each pile counts.',
    tw: '只看每一疊最上面的顏色。',
    ja: 'いちばん上の色だけを見て。',
    ko: '맨 위의 색만 보면 돼.',
    de: 'Von jedem Stapel zählt nur das Oberste.',
  },
} satisfies LevelWords;
