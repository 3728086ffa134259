/*
 * Holds the level's texts in six languages. Besides the prompt, the line after the win and the
 * hint there is `laugh`, the words in the tickled statue's bubble; the prefab reads its Chinese
 * text when it builds the label, so that key has to stay.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '哪个是假雕像？',
    en: 'Which statue is a fake?',
    tw: '哪個是假雕像？',
    ja: 'ニセモノの像はどれ？',
    ko: '가짜 조각상은 어느 것일까?',
    de: 'Welche Statue ist nicht echt?',
  },
  win: {
    zh: '石头不怕痒，蚊子也不咬石头。',
    en: "Stone isn't ticklish. And no mosquito bites it.",
    tw: '石頭不怕癢，蚊子也不咬石頭。',
    ja: '石はくすぐったがらないし、蚊も刺さない。',
    ko: '돌은 간지럼을 안 타고, 모기도 안 문다.',
    de: 'Stein ist nicht kitzlig. Und keine Mücke sticht ihn.',
  },
  hint: {
    zh: '蚊子最清楚。多挠几下。',
    en: 'The mosquito knows. Tickle more than once.',
    tw: '蚊子最清楚。多抓幾下。',
    ja: '蚊は知っている。何度かくすぐって。',
    ko: '모기는 알고 있어. 여러 번 간질여 봐.',
    de: 'Die Mücke weiß es. Kitzle mehr als einmal.',
  },
  laugh: {
    zh: '哈哈，痒死我了！',
    en: 'Ha ha, stop, that tickles!',
    tw: '哈哈，癢死我了！',
    ja: 'あはは、くすぐったい！',
    ko: '하하, 간지러워!',
    de: 'Haha, das kitzelt!',
  },
} satisfies LevelWords;
