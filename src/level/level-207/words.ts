/*
 * Holds the level's prompt, winning line and hint, and what the two suspects say.
 */
import type { LevelWords } from '../../language/text';

/**
 * The prefab puts the Chinese text of him and notMe into the speech bubbles, 290 wide and 92 high,
 * so longer wording has to fit there. The first accuses, the second denies, and neither line tells
 * who is right.
 */
export default {
  prompt: {
    zh: '谁才是凶手？',
    en: 'Who flattened the snowman?',
    tw: '誰才是兇手？',
    ja: '雪だるまをつぶしたのはだれ？',
    ko: '눈사람을 밟은 범인은?',
    de: 'Wer hat den Schneemann plattgemacht?',
  },
  win: {
    zh: '雪人没说话，鞋印替他说了。',
    en: 'The snowman said nothing. The boots said it all.',
    tw: '雪人沒說話，鞋印替他說了。',
    ja: '雪だるまは黙ってた。靴がしゃべった。',
    ko: '눈사람은 말이 없었다. 신발이 다 말했다.',
    de: 'Der Schneemann schwieg. Die Stiefel haben geredet.',
  },
  hint: {
    zh: '抬起脚来看看。',
    en: "Let's see what's under those boots.",
    tw: '抬起腳來看看。',
    ja: '靴の裏を見せてもらおう。',
    ko: '신발 바닥을 보여 달라고 해.',
    de: 'Zeigt her eure Stiefel, und zwar von unten.',
  },
  him: {
    zh: '他才是凶手',
    en: 'It was him!',
    tw: '他才是兇手',
    ja: '犯人はあいつ！',
    ko: '범인은 쟤야!',
    de: "Der war's!",
  },
  notMe: {
    zh: '不是我干的！',
    en: "It wasn't me!",
    tw: '不是我幹的！',
    ja: 'ぼくじゃない！',
    ko: '난 아니야!',
    de: "Ich war's nicht!",
  },
} satisfies LevelWords;
