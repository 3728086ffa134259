/*
 * Holds the prompt, the line after the win and the hint in six languages. The prompt asks for a
 * breath on the phone, while the rules listen for touches; the hint is what tells the player to
 * use a finger.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '汤太烫了，对着手机吹口气。',
    en: 'Her soup is too hot. Blow on the phone.',
    tw: '湯太燙了，對著手機吹口氣。',
    ja: 'スープが熱い。スマホに息を吹いて。',
    ko: '수프가 뜨거워. 휴대폰에 대고 불어 줘.',
    de: 'Die Suppe ist zu heiß. Puste aufs Handy.',
  },
  win: {
    zh: '手指吹的气，也算。',
    en: 'Your finger has excellent lungs.',
    tw: '手指吹的氣，也算。',
    ja: 'その指、いい肺を持ってる。',
    ko: '손가락 폐활량이 대단하다.',
    de: 'Dein Finger hat eine gute Lunge.',
  },
  hint: {
    zh: '手机没有鼻子，倒是认得手指。',
    en: "The phone can't feel your breath. It can feel your finger.",
    tw: '手機沒有鼻子，倒是認得手指。',
    ja: 'スマホは息を感じない。指なら感じる。',
    ko: '휴대폰은 입김을 몰라. 손가락은 알지.',
    de: 'Das Handy spürt keinen Atem. Aber deinen Finger.',
  },
} satisfies LevelWords;
