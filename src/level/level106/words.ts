/*
 * The texts of level 106; the hint is the one that line-matching levels share.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

/**
 * The prompt asks for the two lower rows: how to get there is the second, who is waiting is the
 * third.
 */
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
    ja: 'ケーキはおばあちゃんの家がいちばん。',
    ko: '케이크는 할머니 집이 최고.',
    de: 'Den besten Kuchen gibt es bei Oma.',
  },
  hint: lineMatchingWords.rows,
} satisfies LevelWords;
