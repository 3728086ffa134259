/*
 * Holds the texts of level 147: the shared sorting task, and its own closing line, hint and names
 * for the two sides.
 */
import cardSortingWords from '../../component/card-sorting/words';
import type { LevelWords } from '../../language/text';

/**
 * The hint names the four animals of the left side and has to match that list in the prefab. The
 * closing line counts on the eggshell that appears there in the joy of the hatched.
 */
export default {
  prompt: cardSortingWords.prompt,
  win: {
    zh: '霸王龙出生时也戴着蛋壳帽。',
    en: 'Even T. rex started out in a silly hat.',
    tw: '暴龍出生時也戴著蛋殼帽。',
    ja: 'ティラノも最初は、卵のからをかぶっていた。',
    ko: '티라노도 처음엔 껍데기 모자를 썼다.',
    de: 'Auch ein T. rex fing mit Eierschale auf dem Kopf an.',
  },
  hint: {
    zh: '从蛋里出来的：鳄鱼、乌龟、蝴蝶、霸王龙。其他的都喝奶长大。',
    en: 'Crocodile, turtle, butterfly and T. rex come out of eggs. The others had milk.',
    tw: '從蛋裡出來的：鱷魚、烏龜、蝴蝶、霸王龍。其他的都喝奶長大。',
    ja: '卵から出てくるのは、ワニ、カメ、チョウ、ティラノサウルス。ほかはミルク育ち。',
    ko: '알에서 나온 건 악어, 거북, 나비, 티라노사우루스. 나머지는 젖을 먹고 자랐어.',
    de: 'Krokodil, Schildkröte, Schmetterling und T. rex kommen aus Eiern. Die anderen bekamen Milch.',
  },
  hatched: {
    zh: '蛋里来的',
    en: 'From an egg',
    tw: '蛋裡來的',
    ja: 'たまご生まれ',
    ko: '알에서 나왔다',
    de: 'Aus dem Ei',
  },
  nursed: {
    zh: '喝奶长大',
    en: 'Raised on milk',
    tw: '喝奶長大',
    ja: 'ミルク育ち',
    ko: '젖 먹고 컸다',
    de: 'Mit Milch groß',
  },
} satisfies LevelWords;
