/*
 * Holds the texts of one level in six languages, keyed first by their use and then by language
 * code. `satisfies` checks the object against LevelWords yet keeps its exact keys, so an importer
 * can name chance or good directly.
 */
import type { LevelWords } from '../../language/text';

/**
 * zh and tw can differ in wording as well as in script: in chance they address the officer with
 * different words, so one can't simply be converted into the other.
 */
export default {
  prompt: {
    zh: '找出谁是坏人。',
    en: 'Find the bad guy.',
    tw: '找出誰是壞人。',
    ja: '悪者を見つけて。',
    ko: '나쁜 사람을 찾아 줘.',
    de: 'Finde den Bösewicht.',
  },
  win: {
    zh: '作案先自拍，抓他不用猜。',
    en: 'Never take a selfie at work.',
    tw: '作案先自拍，抓他不用猜。',
    ja: '犯行中の自撮りはやめましょう。',
    ko: '일할 때 셀카는 금물.',
    de: 'Bei der Arbeit macht man keine Selfies.',
  },
  hint: {
    zh: '花盆后面有东西在发光。',
    en: 'Something glows behind the plant.',
    tw: '花盆後面有東西在發光。',
    ja: '植木鉢の後ろで何か光っている。',
    ko: '화분 뒤에서 뭔가 빛나.',
    de: 'Hinter der Pflanze leuchtet etwas.',
  },
  chance: {
    zh: '阿sir，给个机会吧？',
    en: 'Officer, give me a chance?',
    tw: '警察先生，給個機會吧？',
    ja: 'おまわりさん、見逃して？',
    ko: '경찰관님, 한 번만요?',
    de: 'Herr Wachtmeister, eine Chance?',
  },
  good: {
    zh: '我也想做个好人。',
    en: "I'd love to be good, too.",
    tw: '我也想做個好人。',
    ja: 'いい人になりたくて。',
    ko: '저도 착하게 살고 싶어요.',
    de: 'Ich wäre auch gern brav.',
  },
} satisfies LevelWords;
