/*
 * Supplies the task, the praise and the hint in six languages. The hint names both traps of the
 * last sum: one banana where the line above has two, and a multiplication that goes before the
 * addition.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '问号是几？',
    en: 'What is the question mark?',
    tw: '問號是幾？',
    ja: '「？」はいくつ？',
    ko: '물음표는 몇일까?',
    de: 'Für welche Zahl steht das Fragezeichen?',
  },
  win: {
    zh: '水果老师给你满分。',
    en: 'Full marks in fruit.',
    tw: '水果老師給你滿分。',
    ja: '果物の満点。',
    ko: '과일 과목 만점.',
    de: 'Volle Punktzahl in Obst.',
  },
  hint: {
    zh: '数一数每堆有几个，先乘后加。',
    en: 'Count each heap, and multiply before you add.',
    tw: '數一數每堆有幾個，先乘後加。',
    ja: '山ごとに数えて、かけ算を先に。',
    ko: '무더기마다 세고, 곱셈을 먼저.',
    de: 'Zähl jeden Haufen. Und: Punkt vor Strich.',
  },
} satisfies LevelWords;
