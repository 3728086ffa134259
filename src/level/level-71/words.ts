/*
 * Holds the texts of level 71 in six languages: besides task, closing line and hint, what each of
 * the two women says.
 */
import type { LevelWords } from '../../language/text';

/**
 * The prefab reads hungry and aching by name; satisfies checks the shape but keeps these keys
 * known to the compiler. Neither complaint gives the pretender away, so the hint turns to the
 * corner instead.
 */
export default {
  prompt: {
    zh: '谁是假怀孕？',
    en: 'Who is only pretending to expect a baby?',
    tw: '誰是假懷孕？',
    ja: 'ニセの妊婦さんはだれ？',
    ko: '임신한 척하는 사람은 누구?',
    de: 'Wer tut nur so, als käme ein Baby?',
  },
  win: {
    zh: '恭喜，是个枕头！',
    en: "Congratulations, it's a pillow!",
    tw: '恭喜，是個枕頭！',
    ja: 'おめでとう、元気なまくらです！',
    ko: '축하합니다, 건강한 베개예요!',
    de: 'Herzlichen Glückwunsch, es ist ein Kissen!',
  },
  hint: {
    zh: '宝宝的肚子可没有角。',
    en: "Babies don't have corners.",
    tw: '寶寶的肚子可沒有角。',
    ja: '赤ちゃんに角はないよね。',
    ko: '아기한테는 모서리가 없지.',
    de: 'Babys haben keine Ecken.',
  },
  hungry: {
    zh: '我怎么吃都饿。',
    en: "I'm always hungry.",
    tw: '我怎麼吃都餓。',
    ja: '食べても食べても空腹。',
    ko: '먹어도 먹어도 배고파.',
    de: 'Ich habe ständig Hunger.',
  },
  aching: {
    zh: '我每天腰酸背痛。',
    en: 'Oh, my poor back!',
    tw: '我每天腰痠背痛。',
    ja: '毎日、腰が痛くて。',
    ko: '매일 허리가 아파.',
    de: 'Mein armer Rücken!',
  },
} satisfies LevelWords;
