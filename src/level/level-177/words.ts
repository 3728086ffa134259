/*
 * Holds the level's texts in six languages, with two extra entries that name the guests.
 */
import type { LevelWords } from '../../language/text';

/**
 * The Chinese names of the lady and the gentleman are the ones written on the signs. They flatter
 * the guests, whose shadows turn out to be a fox and a wolf.
 */
export default {
  prompt: {
    zh: '他们到底想要什么？',
    en: 'What are they really after?',
    tw: '他們到底想要什麼？',
    ja: 'ふたりの本当のねらいは？',
    ko: '저 둘의 진짜 속셈은?',
    de: 'Was wollen die beiden wirklich?',
  },
  win: {
    zh: '公鸡决定先走一步。',
    en: 'The rooster decided to leave.',
    tw: '公雞決定先走一步。',
    ja: 'にわとりは先に帰ることにした。',
    ko: '수탉은 먼저 가기로 했다.',
    de: 'Der Hahn geht dann mal lieber.',
  },
  hint: {
    zh: '影子不会说谎。',
    en: 'Shadows never lie.',
    tw: '影子不會說謊。',
    ja: '影はうそをつかない。',
    ko: '그림자는 거짓말 안 해.',
    de: 'Schatten lügen nicht.',
  },
  lady: {
    zh: '都市靓女',
    en: 'City belle',
    tw: '都市靚女',
    ja: '都会の美女',
    ko: '도시 미녀',
    de: 'Stadtschönheit',
  },
  gentleman: {
    zh: '社会精英',
    en: 'High flyer',
    tw: '社會菁英',
    ja: 'エリート',
    ko: '엘리트',
    de: 'Überflieger',
  },
} satisfies LevelWords;
