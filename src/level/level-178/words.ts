/*
 * Holds the level's texts in six languages, including the magician's sigh.
 */
import type { LevelWords } from '../../language/text';

/**
 * The sigh answers a tap on the hat: the rabbits are in there, but looking for them is no use. The
 * scene puts its Chinese text into the bubble.
 */
export default {
  prompt: {
    zh: '他们藏在哪里？',
    en: 'Where are they hiding?',
    tw: '他們藏在哪裡？',
    ja: 'どこに隠れている？',
    ko: '어디에 숨었을까?',
    de: 'Wo verstecken sie sich?',
  },
  sigh: {
    zh: '他们就是不出来！',
    en: "They won't come out!",
    tw: '他們就是不出來！',
    ja: '出てきてくれないんだ！',
    ko: '도무지 안 나와!',
    de: 'Sie kommen nicht raus!',
  },
  win: {
    zh: '魔术师的帽子，终于能戴了。',
    en: 'At last the magician can wear his hat.',
    tw: '魔術師的帽子，終於能戴了。',
    ja: '手品師は、やっと帽子がかぶれた。',
    ko: '마술사도 이제야 모자를 쓴다.',
    de: 'Endlich passt dem Zauberer sein Hut wieder.',
  },
  hint: {
    zh: '一闻到好吃的，就出来了。',
    en: 'They come out for something tasty.',
    tw: '一聞到好吃的，就出來了。',
    ja: 'おいしいものがあれば出てくる。',
    ko: '맛있는 게 있으면 나와.',
    de: 'Für etwas Leckeres kommen sie heraus.',
  },
} satisfies LevelWords;
