/*
 * Holds the prompt, the line for the win and the hint of level 573 in six languages. The hint
 * tells the player that the sleeper can be moved without waking him.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '他坐在几号座位？',
    en: 'What is the number of his seat?',
    tw: '他坐在幾號座位？',
    ja: '彼の席は何番？',
    ko: '그 사람 자리는 몇 번일까?',
    de: 'Welche Nummer hat sein Platz?',
  },
  win: {
    zh: '嘘，他还没醒。',
    en: "Quiet. He hasn't noticed.",
    tw: '噓，他還沒醒。',
    ja: 'しーっ、まだ寝てる。',
    ko: '쉿, 아직 자고 있어.',
    de: 'Pst! Er hat nichts gemerkt.',
  },
  hint: {
    zh: '他睡得很熟，挪一挪也不会醒。',
    en: 'He sleeps so well that nothing wakes him.',
    tw: '他睡得很熟，挪一挪也不會醒。',
    ja: 'ぐっすりだから、動かしても起きない。',
    ko: '푹 자고 있어서 옮겨도 안 깨.',
    de: 'Er schläft so fest, dass ihn nichts weckt.',
  },
} satisfies LevelWords;
