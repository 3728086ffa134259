/*
 * The task, the line after a win and the hint, in six languages each.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint agrees with Level_199: a line that lifts the bull too little is destroyed at its touch,
 * so a wall cannot help.
 */
export default {
  prompt: {
    zh: '救救斗牛士！',
    en: 'Save the bullfighter!',
    tw: '救救鬥牛士！',
    ja: '闘牛士を助けて！',
    ko: '투우사를 구해 줘!',
    de: 'Rette den Torero!',
  },
  win: {
    zh: '公牛拿了跳高冠军。',
    en: 'The bull wins the high jump. Olé!',
    tw: '公牛拿了跳高冠軍。',
    ja: '牛、走り高跳びで優勝。オーレ！',
    ko: '황소, 높이뛰기 우승. 올레!',
    de: 'Der Stier gewinnt im Hochsprung. Olé!',
  },
  hint: {
    zh: '墙挡不住公牛。让它从他头上跳过去吧。',
    en: 'No wall stops a bull. Let it jump over him.',
    tw: '牆擋不住公牛。讓牠從他頭上跳過去吧。',
    ja: '壁では牛は止まらない。頭の上を跳びこえてもらおう。',
    ko: '벽으론 황소를 못 막아. 머리 위로 뛰어넘게 해 줘.',
    de: 'Keine Wand hält einen Stier auf. Lass ihn über den Torero springen.',
  },
} satisfies LevelWords;
