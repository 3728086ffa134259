/*
 * Gives the task, the line for a win and the hint in six languages. The hint tells the player that
 * even the biggest thing, the castle, can be moved; the line for the win is about its cellar,
 * where the shell was.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '贝壳在哪儿？',
    en: 'Where is the shell?',
    tw: '貝殼在哪裡？',
    ja: '貝がらはどこ？',
    ko: '조개껍데기는 어디 있을까?',
    de: 'Wo ist die Muschel?',
  },
  win: {
    zh: '城堡归城堡，地下室归它。',
    en: 'Nice castle. Even nicer cellar.',
    tw: '城堡歸城堡，地下室歸它。',
    ja: 'お城もいいけど、地下室が最高。',
    ko: '성도 멋지지만 지하실은 더 멋지다.',
    de: 'Schöne Burg. Noch schönerer Keller.',
  },
  hint: {
    zh: '东西都能拿开，连最大的也行。',
    en: 'Everything can be moved. Even the big one.',
    tw: '東西都能拿開，連最大的也行。',
    ja: '全部どかせる。いちばん大きいのも。',
    ko: '다 치울 수 있어. 제일 큰 것도.',
    de: 'Alles lässt sich wegschieben. Auch das Große.',
  },
} satisfies LevelWords;
