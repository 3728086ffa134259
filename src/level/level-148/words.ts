import cardSortingWords from '../../component/card-sorting/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: cardSortingWords.prompt,
  win: {
    zh: '北极熊没化，只是出了点汗。',
    en: "The polar bear didn't melt. It's just sweating.",
    tw: '北極熊沒融化，只是流了點汗。',
    ja: 'シロクマは溶けません。汗をかいただけ。',
    ko: '북극곰은 안 녹았다. 땀만 좀 흘렸을 뿐.',
    de: 'Der Eisbär ist nicht geschmolzen. Er schwitzt nur.',
  },
  hint: {
    zh: '看起来冷，不代表怕热。',
    en: 'Looking cold is one thing. Melting is another.',
    tw: '看起來冷，不代表怕熱。',
    ja: '冷たそうでも、溶けるとは限らない。',
    ko: '차가워 보인다고 다 녹는 건 아니야.',
    de: 'Kalt aussehen ist eine Sache. Schmelzen eine andere.',
  },
  melts: {
    zh: '一晒就化',
    en: 'Melts',
    tw: '一曬就化',
    ja: '溶ける',
    ko: '녹는다',
    de: 'Schmilzt',
  },
  lasts: {
    zh: '晒不化',
    en: "Doesn't melt",
    tw: '曬不化',
    ja: '溶けない',
    ko: '안 녹는다',
    de: 'Schmilzt nicht',
  },
} satisfies LevelWords;
