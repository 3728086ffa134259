/*
 * Holds the texts of level 148: the shared sorting task, and its own closing line, hint and names
 * for the two sides.
 */
import cardSortingWords from '../../component/card-sorting/words';
import type { LevelWords } from '../../language/text';

/**
 * The hint names the four things that melt and also says that the polar bear lasts, so it depends
 * on both lists in the prefab, in all six languages.
 */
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
    zh: '会化的：冰淇淋、雪人、巧克力、黄油。其他的都不怕晒，北极熊也是。',
    en: 'Ice cream, snowman, chocolate and butter melt. The rest lasts, polar bear included.',
    tw: '會融化的：冰淇淋、雪人、巧克力、奶油。其他的都不怕曬，北極熊也是。',
    ja: 'とけるのは、アイス、雪だるま、チョコ、バター。ほかは平気。シロクマもね。',
    ko: '녹는 건 아이스크림, 눈사람, 초콜릿, 버터. 나머지는 멀쩡해. 북극곰도.',
    de: 'Eis, Schneemann, Schokolade und Butter schmelzen. Der Rest hält durch, auch der Eisbär.',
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
