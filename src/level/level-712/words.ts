/*
 * Holds the question, the line after the win and the hint in six languages. The hint fits the
 * hedgehog, the only animal that is there twice.
 */
import type { LevelWords } from '../../language/text';

/**
 * Another pair of twins would need another hint here.
 */
export default {
  prompt: {
    zh: '哪两只一模一样？',
    en: 'Which two are exactly alike?',
    tw: '哪兩隻一模一樣？',
    ja: 'まったく同じ二匹はどれ？',
    ko: '똑같은 두 마리는?',
    de: 'Welche zwei sind genau gleich?',
  },
  win: {
    zh: '双胞胎，还以为没人看得出来。',
    en: 'Twins. They thought nobody would notice.',
    tw: '雙胞胎，還以為沒人看得出來。',
    ja: '双子。ばれないと思っていたのに。',
    ko: '알고 보니 쌍둥이였네.',
    de: 'Zwillinge! Sie dachten, es merkt keiner.',
  },
  hint: {
    zh: '它们俩都带刺。',
    en: 'Both of them are prickly.',
    tw: '牠們倆都帶刺。',
    ja: '二匹ともトゲトゲ。',
    ko: '둘 다 뾰족뾰족해.',
    de: 'Beide sind stachelig.',
  },
} satisfies LevelWords;
