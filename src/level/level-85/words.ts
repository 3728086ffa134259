/*
 * Holds what level 85 says in six languages, and the word on the board itself. The prompt asks for
 * the word in emojis and the hint turns the player from food to its two halves.
 */
import type { LevelWords } from '../../language/text';

/**
 * In each language the word is made of hot and dog, in that order, so the same two emojis fit all
 * six.
 */
export default {
  prompt: {
    zh: '用表情符号匹配下方的单词。',
    en: 'Say the word below in emojis.',
    tw: '用表情符號拼出下方的詞。',
    ja: '下の言葉を絵文字で表そう。',
    ko: '아래 단어를 이모지로 표현해.',
    de: 'Schreib das Wort unten in Emojis.',
  },
  win: {
    zh: '厨师：我们一直是这么写的。',
    en: 'Cook: That is how we have always spelled it.',
    tw: '廚師：我們一直是這麼寫的。',
    ja: '店長「うちは昔からこう書いてます」',
    ko: '요리사: 우린 늘 이렇게 써 왔어요.',
    de: 'Koch: Das schreiben wir schon immer so.',
  },
  hint: {
    zh: '别想着吃的，一个字一个字地念。',
    en: "Don't think of lunch. Take the word in two halves.",
    tw: '別想著吃的，一個字一個字地唸。',
    ja: '食べ物のことは忘れて、言葉を2つに分けてみて。',
    ko: '먹는 생각은 말고 단어를 둘로 나눠 봐.',
    de: 'Denk nicht ans Essen. Das Wort hat zwei Hälften.',
  },
  word: {
    zh: '热狗',
    en: 'Hot dog',
    tw: '熱狗',
    ja: 'ホットドッグ',
    ko: '핫도그',
    de: 'Hotdog',
  },
} satisfies LevelWords;
