import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '谁跟谁长得像？',
    en: 'Who looks like whom?',
    tw: '誰跟誰長得像？',
    ja: '似ているのはどれ？',
    ko: '누가 누구랑 닮았을까?',
    de: 'Wer sieht wem ähnlich?',
  },
  win: {
    zh: '妈妈也会认错。',
    en: 'Even their mothers mix them up.',
    tw: '媽媽也會認錯。',
    ja: 'お母さんでも間違える。',
    ko: '엄마도 헷갈려.',
    de: 'Sogar ihre Mütter verwechseln sie.',
  },
  hint: {
    zh: '每排选一张，从上到下连起来。',
    en: 'One card of each row, from top to bottom.',
    tw: '每排選一張，從上到下連起來。',
    ja: '一列から一枚ずつ、上から下へつなごう。',
    ko: '줄마다 한 장씩, 위에서 아래로 이어.',
    de: 'Aus jeder Reihe eine Karte, von oben nach unten.',
  },
} satisfies LevelWords;
