/*
 * The prompt, the win line and the hint in six languages. The hint names heat but not the sun,
 * which is what the player has to drag over the row.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '哪支冰淇淋是假的？',
    en: 'Which ice cream is fake?',
    tw: '哪支冰淇淋是假的？',
    ja: '偽物のアイスはどれ？',
    ko: '가짜 아이스크림은 어느 것?',
    de: 'Welches Eis ist nicht echt?',
  },
  win: {
    zh: '塑料的从不化，也从不好吃。',
    en: 'Plastic never melts. It never tastes good, either.',
    tw: '塑膠的從不化，也從不好吃。',
    ja: 'プラスチックは溶けない。おいしくもない。',
    ko: '플라스틱은 안 녹는다. 맛도 없다.',
    de: 'Plastik schmilzt nicht. Es schmeckt aber auch nicht.',
  },
  hint: {
    zh: '真的都怕热。',
    en: "The real ones can't stand the heat.",
    tw: '真的都怕熱。',
    ja: '本物は暑さに弱い。',
    ko: '진짜는 더위에 약해.',
    de: 'Echtes Eis verträgt keine Hitze.',
  },
} satisfies LevelWords;
