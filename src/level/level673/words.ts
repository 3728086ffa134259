/*
 * Holds the level's prompt, winning line and hint in six languages. The hint tells the player that
 * a cat's length doesn't show while it sleeps.
 */
import type { LevelWords } from '../../language/text';

/**
 * The satisfies check reports a wrong shape when the types are checked.
 */
export default {
  prompt: {
    zh: '哪一个最长？',
    en: 'Which one is the longest?',
    tw: '哪一個最長？',
    ja: 'いちばん長いのはどれ？',
    ko: '어느 쪽이 가장 길까?',
    de: 'Wer ist am längsten?',
  },
  win: {
    zh: '猫是液体，装多少看心情。',
    en: 'Cats are liquid. This one is a river.',
    tw: '貓是液體，裝多少看心情。',
    ja: '猫は液体。この子は川でした。',
    ko: '고양이는 액체다. 얘는 강이다.',
    de: 'Katzen sind flüssig. Diese hier ist ein Fluss.',
  },
  hint: {
    zh: '睡成一团可看不出来，逗逗它们。',
    en: "You can't measure a sleeping cat. Get them to play.",
    tw: '睡成一團可看不出來，逗逗牠們。',
    ja: '丸まっていては測れない。遊びに誘ってみよう。',
    ko: '웅크리고 자면 알 수 없지. 놀아 줘 봐.',
    de: 'Zusammengerollt misst es sich schlecht. Spiel mit ihnen.',
  },
} satisfies LevelWords;
