import type { LevelWords } from '../../language/text';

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
    zh: '原来它们是双胞胎。',
    en: 'Twins. They thought nobody would notice.',
    tw: '原來牠們是雙胞胎。',
    ja: '双子だったんだ。',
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
