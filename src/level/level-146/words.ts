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
    zh: '别看谁重，看谁下得去。',
    en: "Don't ask how heavy it is. Ask the bathtub.",
    tw: '別看誰重，看誰下得去。',
    ja: '重さで決めないで。お風呂に聞いてみよう。',
    ko: '무게로 따지지 말고 욕조에 물어봐.',
    de: 'Frag nicht die Waage. Frag die Badewanne.',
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
