/*
 * Gives the coconut level its task, its hint and its line for a win, in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint names both conditions of the solution: long enough to cover him, and held up at its two
 * ends.
 */
export default {
  prompt: {
    zh: '救救他！',
    en: 'Save him!',
    tw: '救救他！',
    ja: '彼を助けて！',
    ko: '어서 구해 줘!',
    de: 'Rette ihn!',
  },
  win: {
    zh: '椰子都接住了，他还在做梦。',
    en: 'All coconuts caught. He did not even stop snoring.',
    tw: '椰子都接住了，他還在做夢。',
    ja: 'ヤシの実は全部キャッチ。本人は夢の中。',
    ko: '코코넛은 다 막았고, 그는 아직 꿈나라.',
    de: 'Alle Kokosnüsse gefangen. Er schnarcht weiter.',
  },
  hint: {
    zh: '在他上面画一条够长的线，两头要有东西撑住。',
    en: 'Draw a long line above him. Its ends need something to rest on.',
    tw: '在他上面畫一條夠長的線，兩頭要有東西撐住。',
    ja: '彼の上に長い線を引こう。両端に支えがいるよ。',
    ko: '그의 위로 긴 선을 그어 봐. 양쪽 끝을 받쳐 줄 게 필요해.',
    de: 'Zeichne über ihm eine lange Linie. Ihre Enden brauchen Halt.',
  },
} satisfies LevelWords;
