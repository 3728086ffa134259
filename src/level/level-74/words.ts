/*
 * Holds the texts of the couple in six languages, with their two declarations of love as "he" and
 * "she".
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint leads only as far as the parcel. The win line speaks of a slice without saying of what,
 * as the pizza in the photo has been seen by then.
 */
export default {
  prompt: {
    zh: '谁有秘密恋人？',
    en: 'Who has a secret love?',
    tw: '誰有秘密戀人？',
    ja: '秘密の恋人がいるのはだれ？',
    ko: '누구에게 비밀 애인이 있을까?',
    de: 'Wer hat eine heimliche Liebe?',
  },
  win: {
    zh: '她也想要一块。',
    en: 'She would have liked a slice, too.',
    tw: '她也想要一塊。',
    ja: '彼女も一切れほしかった。',
    ko: '그녀도 한 조각 먹고 싶었어.',
    de: 'Sie hätte auch gern ein Stück gehabt.',
  },
  hint: {
    zh: '地上有个包裹。',
    en: 'There is a parcel on the floor.',
    tw: '地上有個包裹。',
    ja: '床に小包がある。',
    ko: '바닥에 소포가 있어.',
    de: 'Da steht ein Paket.',
  },
  he: {
    zh: '我爱你！',
    en: 'I love you!',
    tw: '我愛你！',
    ja: '愛してる！',
    ko: '사랑해!',
    de: 'Ich liebe dich!',
  },
  she: {
    zh: '你是我命中注定！',
    en: 'You are my destiny!',
    tw: '你是我命中注定！',
    ja: 'あなたは運命の人！',
    ko: '당신은 내 운명!',
    de: 'Du bist mein Schicksal!',
  },
} satisfies LevelWords;
