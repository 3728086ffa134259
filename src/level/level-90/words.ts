/*
 * The words of the sums level in six languages. The hint gives away how to read the pictures by
 * the example on the board, three leaves for 3, and leaves the counting to the player.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '学算数。',
    en: 'Do the sums.',
    tw: '學算數。',
    ja: '算数を学ぼう。',
    ko: '산수를 해 봐.',
    de: 'Lerne rechnen.',
  },
  win: {
    zh: '老师：章鱼算得最快，它手多。',
    en: 'Teacher: The octopus is fastest. More arms.',
    tw: '老師：章魚算得最快，牠手多。',
    ja: '先生「タコがいちばん速い。手が多いから」',
    ko: '선생님: 문어가 제일 빨라요. 손이 많거든요.',
    de: 'Lehrerin: Die Krake rechnet am schnellsten. Mehr Arme.',
  },
  hint: {
    zh: '三片叶子就是3。其他的也数一数。',
    en: 'Three leaves make 3. Count the others, too.',
    tw: '三片葉子就是3。其他的也數一數。',
    ja: '葉っぱが3枚で3。ほかのも数えてみて。',
    ko: '잎이 세 장이면 3. 다른 것도 세어 봐.',
    de: 'Drei Blätter sind 3. Zähl auch bei den anderen.',
  },
} satisfies LevelWords;
