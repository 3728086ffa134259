/*
 * Texts of the farm search in six languages. The hint names one place for each hidden thing: the
 * bulb in the sky, the broccoli in the wood, the comb in the fence. The win line jokes about the
 * broccoli.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '找到隐藏物品。',
    en: 'Find the hidden things.',
    tw: '找到隱藏物品。',
    ja: '隠れているものを見つけよう。',
    ko: '숨은 물건을 찾아 줘.',
    de: 'Finde die versteckten Sachen.',
  },
  win: {
    zh: '这棵树，配大蒜更香。',
    en: 'That tree goes well with garlic.',
    tw: '這棵樹，配大蒜更香。',
    ja: 'この木、にんにく炒めがおすすめ。',
    ko: '저 나무는 마늘이랑 볶으면 맛있다.',
    de: 'Der Baum schmeckt gut mit Knoblauch.',
  },
  hint: {
    zh: '天上、树林、篱笆，各藏着一个冒牌货。',
    en: 'One impostor in the sky, one in the wood, one in the fence.',
    tw: '天上、樹林、籬笆，各藏著一個冒牌貨。',
    ja: '空と林と柵に、ニセモノが1つずつ。',
    ko: '하늘, 숲, 울타리에 가짜가 하나씩 있어.',
    de: 'Je ein Schwindler am Himmel, im Wald und im Zaun.',
  },
} satisfies LevelWords;
