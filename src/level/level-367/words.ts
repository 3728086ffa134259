/*
 * Holds what the match puzzle says in six languages: the task, the line at the win, a hint that
 * the minus may become a plus, and a retort for a move that leaves an inequality.
 */
import type { LevelWords } from '../../language/text';

/**
 * With `satisfies` the entries are checked against LevelWords and still keep their own keys for
 * the code that reads them.
 */
export default {
  prompt: {
    zh: '移动红框里的火柴，让等式成立。',
    en: 'Move the match in the red frame to make it true.',
    tw: '移動紅框裡的火柴，讓等式成立。',
    ja: '赤い枠のマッチを動かして、正しい式に。',
    ko: '빨간 틀 안의 성냥을 옮겨 식을 맞춰 봐.',
    de: 'Leg das gerahmte Streichholz um, bis die Rechnung stimmt.',
  },
  win: {
    zh: '一根火柴，两种对法。',
    en: 'One match, and there were two right answers.',
    tw: '一根火柴，兩種對法。',
    ja: 'マッチ一本、正解は二つ。',
    ko: '성냥 하나에 정답은 둘.',
    de: 'Ein Streichholz, und es gab zwei richtige Lösungen.',
  },
  hint: {
    zh: '减号也想当加号。',
    en: 'The minus dreams of being a plus.',
    tw: '減號也想當加號。',
    ja: 'マイナスだって、プラスになりたい。',
    ko: '빼기도 더하기가 되고 싶대.',
    de: 'Das Minus wäre gern ein Plus.',
  },
  unequal: {
    zh: '不等式可不算！',
    en: "Cheating! That's not an equation.",
    tw: '不等式可不算！',
    ja: 'それは不等式！',
    ko: '그건 부등식이야!',
    de: 'Das ist keine Gleichung mehr!',
  },
} satisfies LevelWords;
