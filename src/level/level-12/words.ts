/*
 * Holds the level's prompt, win line and hint in six languages. The hint turns from the numbers to
 * what is counted, which is what the cards supply.
 */
import type { LevelWords } from '../../language/text';

/**
 * `satisfies` checks the shape against `LevelWords` but keeps the exact type of the object.
 */
export default {
  prompt: {
    zh: '使等式成立。',
    en: 'Make the equation true.',
    tw: '使等式成立。',
    ja: '等式を成り立たせよう。',
    ko: '등식을 성립시켜 봐.',
    de: 'Mach, dass die Gleichung stimmt.',
  },
  win: {
    zh: '数学老师放下粉笔，去堆雪人了。',
    en: 'The maths teacher went out to build one, too.',
    tw: '數學老師放下粉筆，去堆雪人了。',
    ja: '数学の先生も、雪だるまを作りに行った。',
    ko: '수학 선생님도 눈사람을 만들러 나갔다.',
    de: 'Der Mathelehrer baut jetzt auch einen.',
  },
  hint: {
    zh: '数字没错，少的是后面的东西。',
    en: 'The numbers are fine. One what?',
    tw: '數字沒錯，少的是後面的東西。',
    ja: '数字は正しい。何が「1」なんだろう？',
    ko: '숫자는 맞아. 무엇이 하나일까?',
    de: 'Die Zahlen stimmen. Aber ein was?',
  },
} satisfies LevelWords;
