import cardSortingWords from '../../component/card-sorting/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: cardSortingWords.prompt,
  win: {
    zh: '十万吨的船浮着。硬币想不通。',
    en: 'A hundred thousand tons, and it floats. The coin is baffled.',
    tw: '十萬噸的船浮著。硬幣想不通。',
    ja: '10万トンが浮いている。コインは納得いかない。',
    ko: '10만 톤이 떠 있다. 동전은 이해가 안 간다.',
    de: 'Hunderttausend Tonnen, und es schwimmt. Die Münze ist ratlos.',
  },
  hint: {
    zh: '大的不一定沉，小的不一定浮。',
    en: 'Big things may float. Small ones may sink like a stone.',
    tw: '大的不一定沉，小的不一定浮。',
    ja: '大きくても浮く。小さくても沈む。',
    ko: '커도 뜰 수 있고, 작아도 가라앉을 수 있어.',
    de: 'Großes kann schwimmen. Kleines kann untergehen.',
  },
  floats: {
    zh: '浮起来',
    en: 'Floats',
    tw: '浮起來',
    ja: '浮く',
    ko: '뜬다',
    de: 'Schwimmt',
  },
  sinks: {
    zh: '沉下去',
    en: 'Sinks',
    tw: '沉下去',
    ja: '沈む',
    ko: '가라앉는다',
    de: 'Geht unter',
  },
} satisfies LevelWords;
