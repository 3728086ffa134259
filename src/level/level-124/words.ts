/*
 * Uses the suitcase component's prompt, with a win line and a hint for this case only.
 */
import suitcaseWords from '../../component/suitcase/words';
import type { LevelWords } from '../../language/text';

/**
 * The hint names the first step of `solve`, the T-shirt; the tempting answer starts with the
 * teddy, v3, instead.
 */
export default {
  prompt: suitcaseWords.prompt,
  win: {
    zh: '去外婆家住一晚，够了。',
    en: "One night at Grandma's. Well prepared.",
    tw: '去外婆家住一晚，夠了。',
    ja: 'おばあちゃんちに一泊。準備よし。',
    ko: '할머니 댁 1박 준비 완료.',
    de: 'Eine Nacht bei Oma. Gut gerüstet.',
  },
  hint: {
    zh: '先放T恤，袖子底下还有地方。',
    en: 'Start with the T-shirt. There is room under its sleeves.',
    tw: '先放T恤，袖子底下還有地方。',
    ja: 'まずTシャツ。そでの下にも入るよ。',
    ko: '티셔츠부터. 소매 밑에도 자리가 있어.',
    de: 'Zuerst das T-Shirt. Unter den Ärmeln ist noch Platz.',
  },
} satisfies LevelWords;
