/*
 * Holds the prompt, the winning line and the hint in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The scene prints none of these itself; it hands the whole table to `level`.
 */
export default {
  prompt: {
    zh: '他的鞋子在哪儿？',
    en: 'Where are his shoes?',
    tw: '他的鞋子在哪裡？',
    ja: '彼の靴はどこ？',
    ko: '그의 신발은 어디 있을까?',
    de: 'Wo sind seine Schuhe?',
  },
  win: {
    zh: '窗帘后面没有人，只有脚臭。',
    en: 'Nobody behind the curtain. Just the smell.',
    tw: '窗簾後面沒有人，只有腳臭。',
    ja: 'カーテンの裏に人はいない。においだけ。',
    ko: '커튼 뒤엔 아무도 없다. 냄새뿐.',
    de: 'Hinter dem Vorhang war niemand. Nur der Geruch.',
  },
  hint: {
    zh: '谁说鞋尖后面一定站着人？',
    en: 'Who says there is somebody in them?',
    tw: '誰說鞋尖後面一定站著人？',
    ja: '靴の上に人がいるとは限らない。',
    ko: '신발 위에 꼭 사람이 있을까?',
    de: 'Wer sagt denn, dass jemand drinsteckt?',
  },
} satisfies LevelWords;
