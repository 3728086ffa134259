/*
 * What the level says before, during and after play, in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The closing line plays on "meet" and "meat", so the English word stays untranslated in all six
 * versions, as the sentence in the scene does.
 */
export default {
  prompt: {
    zh: '完成下面的句子。',
    en: 'Complete the sentence.',
    tw: '完成下面的句子。',
    ja: '文を完成させよう。',
    ko: '문장을 완성해 봐.',
    de: 'Vervollständige den Satz.',
  },
  win: {
    zh: '奶牛：幸好不是 meat。',
    en: 'The cow is glad it wasn\'t "meat".',
    tw: '乳牛：幸好不是 meat。',
    ja: '牛「meat じゃなくてよかった」',
    ko: '젖소: meat가 아니라 다행이야.',
    de: 'Die Kuh ist froh, dass es nicht „meat“ war.',
  },
  hint: {
    zh: '小鸡举着的那个词，可以拖走。',
    en: 'The chick would love to hand over that word.',
    tw: '小雞舉著的那個詞，可以拖走。',
    ja: 'ひよこの持っている単語は動かせる。',
    ko: '병아리가 든 단어는 옮길 수 있어.',
    de: 'Das Küken gibt sein Wort gerne ab.',
  },
} satisfies LevelWords;
