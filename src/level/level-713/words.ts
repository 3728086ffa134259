/*
 * Holds the question, the line after the win and the hint in six languages. All of them turn on
 * whose legs are meant: the pets have 14, she has 2.
 */
import type { LevelWords } from '../../language/text';

/**
 * The English question has a line break of its own, before the sentence that matters.
 */
export default {
  prompt: {
    zh: '我有一只狗、两只猫和一只鹦鹉。我有几条腿？',
    en: 'I have a dog, two cats and a parrot.\nHow many legs do I have?',
    tw: '我有一隻狗、兩隻貓和一隻鸚鵡。我有幾條腿？',
    ja: '犬が一匹、猫が二匹、オウムが一羽。私の足は何本？',
    ko: '나는 개 한 마리, 고양이 두 마리, 앵무새 한 마리가 있어. 내 다리는 몇 개?',
    de: 'Ich habe einen Hund, zwei Katzen und einen Papagei. Wie viele Beine habe ich?',
  },
  win: {
    zh: '其他的腿是它们自己的。',
    en: 'The other legs are their own.',
    tw: '其他的腿是牠們自己的。',
    ja: 'ほかの足はみんなのもの。',
    ko: '나머지 다리는 걔네 거야.',
    de: 'Die anderen Beine gehören den Tieren.',
  },
  hint: {
    zh: '再读一遍：谁的腿？',
    en: 'Read it again: whose legs?',
    tw: '再讀一遍：誰的腿？',
    ja: 'もう一度読んで。だれの足？',
    ko: '다시 읽어 봐. 누구 다리?',
    de: 'Lies noch einmal: wessen Beine?',
  },
} satisfies LevelWords;
