/*
 * The prompt, the win line and the hint in six languages. The win line is literally true:
 * Level_634 gives the raw picture to whichever egg is opened last, and opening takes two knocks.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '哪个鸡蛋是生的？',
    en: 'Which egg is raw?',
    tw: '哪顆雞蛋是生的？',
    ja: '生卵はどれ？',
    ko: '날달걀은 어느 것?',
    de: 'Welches Ei ist roh?',
  },
  win: {
    zh: '当然是最后一个。永远是最后一个。',
    en: 'The last one. It is always the last one.',
    tw: '當然是最後一顆。永遠是最後一顆。',
    ja: '最後の一つ。いつも最後の一つ。',
    ko: '마지막 것. 언제나 마지막 것.',
    de: 'Das letzte. Es ist immer das letzte.',
  },
  hint: {
    zh: '不敲开，谁知道？敲两下才算开。',
    en: 'Only one way to find out. And one knock is not enough.',
    tw: '不敲開，誰知道？敲兩下才算開。',
    ja: '割らなきゃわからない。一回では割れない。',
    ko: '깨 봐야 알아. 한 번으론 안 깨져.',
    de: 'Aufschlagen und nachsehen. Einmal klopfen reicht nicht.',
  },
} satisfies LevelWords;
