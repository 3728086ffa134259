import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '他们藏在哪里？',
    en: 'Where are they hiding?',
    tw: '他們藏在哪裡？',
    ja: 'どこに隠れている？',
    ko: '어디에 숨었을까?',
    de: 'Wo verstecken sie sich?',
  },
  win: {
    zh: '魔术师也松了一口气。',
    en: 'The magician is relieved, too.',
    tw: '魔術師也鬆了一口氣。',
    ja: '手品師もひと安心。',
    ko: '마술사도 한숨 돌렸다.',
    de: 'Der Zauberer ist auch erleichtert.',
  },
  hint: {
    zh: '他们听见好吃的就出来。',
    en: 'They come out for something tasty.',
    tw: '牠們聽見好吃的就出來。',
    ja: 'おいしいものがあれば出てくる。',
    ko: '맛있는 게 있으면 나와.',
    de: 'Für etwas Leckeres kommen sie heraus.',
  },
} satisfies LevelWords;
