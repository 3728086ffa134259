/*
 * Holds the texts in six languages. The prompts state the number of things, so they have to agree
 * with the length of the list in the scene.
 */
import type { LevelWords } from '../../language/text';

/**
 * The win line is about the pizza that hides beside the tents, and it loses its point if that pair
 * goes.
 */
export default {
  prompt: {
    zh: '找出藏起来的五样东西。',
    en: 'Find the five hidden things.',
    tw: '找出藏起來的五樣東西。',
    ja: '隠れている五つのものを見つけて。',
    ko: '숨어 있는 다섯 가지를 찾아 줘.',
    de: 'Finde die fünf versteckten Dinge.',
  },
  win: {
    zh: '今晚谁住披萨帐篷？',
    en: 'Who sleeps in the pizza tonight?',
    tw: '今晚誰住披薩帳篷？',
    ja: '今夜ピザのテントで寝るのはだれ？',
    ko: '오늘 밤 피자 텐트엔 누가 자지?',
    de: 'Wer schläft heute in der Pizza?',
  },
  hint: {
    zh: '它们装成了别的东西。',
    en: 'They pretend to be something else.',
    tw: '它們裝成了別的東西。',
    ja: '別のもののふりをしているよ。',
    ko: '다른 것인 척하고 있어.',
    de: 'Sie tun so, als wären sie etwas anderes.',
  },
} satisfies LevelWords;
