import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '怎么去？谁在那里等？',
    en: 'How to get there, and who is waiting?',
    tw: '怎麼去？誰在那裡等？',
    ja: 'どうやって行く？だれが待っている？',
    ko: '어떻게 가고, 누가 기다릴까?',
    de: 'Wie kommt man hin, und wer wartet dort?',
  },
  win: {
    zh: '奶奶家的蛋糕最好吃。',
    en: 'Granny has the best cake of the three.',
    tw: '奶奶家的蛋糕最好吃。',
    ja: 'ケーキはおばあちゃんの家が一番。',
    ko: '케이크는 할머니 집이 최고.',
    de: 'Den besten Kuchen gibt es bei Oma.',
  },
  hint: {
    zh: '每排选一张，从上到下连起来。',
    en: 'One card of each row, from top to bottom.',
    tw: '每排選一張，從上到下連起來。',
    ja: '一列から一枚ずつ、上から下へつなごう。',
    ko: '줄마다 한 장씩, 위에서 아래로 이어.',
    de: 'Aus jeder Reihe eine Karte, von oben nach unten.',
  },
} satisfies LevelWords;
