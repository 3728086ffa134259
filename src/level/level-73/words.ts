/*
 * Holds the texts of the ball in six languages: the usual three, and the two songs that prefab.ts
 * puts into bubbles.
 */
import type { LevelWords } from '../../language/text';

/**
 * Prompt and hint both point to the time and not to a princess, because the puzzle is won at the
 * clock. The hint goes further and says that it is about a dress.
 */
export default {
  prompt: {
    zh: '时间会证明：谁是假的公主？',
    en: "Time will tell: who isn't a real princess?",
    tw: '時間會證明：誰是假的公主？',
    ja: '時が教えてくれる。ニセのお姫さまはだれ？',
    ko: '시간이 말해 줄 거야. 가짜 공주는 누구?',
    de: 'Die Zeit wird es zeigen: Wer ist keine echte Prinzessin?',
  },
  win: {
    zh: '十二点下班，灰姑娘从不加班。',
    en: 'Magic keeps strict office hours.',
    tw: '十二點下班，灰姑娘從不加班。',
    ja: '魔法の営業時間は12時まで。',
    ko: '마법의 영업 시간은 열두 시까지.',
    de: 'Die Magie hat um zwölf Feierabend.',
  },
  hint: {
    zh: '有些裙子过不了午夜。',
    en: "Some dresses don't last past midnight.",
    tw: '有些裙子過不了午夜。',
    ja: '真夜中まで持たないドレスもある。',
    ko: '자정을 못 넘기는 드레스도 있지.',
    de: 'Manches Kleid hält nur bis Mitternacht.',
  },
  dance: {
    zh: '不如跳舞，谈恋爱不如跳舞...',
    en: 'Dance, dance, dance the night away...',
    tw: '不如跳舞，談戀愛不如跳舞...',
    ja: '恋より、ダンス…',
    ko: '연애보다 춤이 좋아...',
    de: 'Lieber tanzen als verlieben ...',
  },
  sing: {
    zh: '啦啦啦啦啦...',
    en: 'La la la la la...',
    tw: '啦啦啦啦啦...',
    ja: 'ラララ…',
    ko: '랄랄랄랄라...',
    de: 'La la la la la ...',
  },
} satisfies LevelWords;
