/*
 * Supplies the prompt, win and hint texts for the two hats, in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint relies on the picture: the deer at x 300 stands next to the man in pyjamas at x 170,
 * who gets the red hat.
 */
export default {
  prompt: {
    zh: '给他们戴上合适的帽子。',
    en: 'Give each of them the right hat.',
    tw: '給他們戴上合適的帽子。',
    ja: 'ぴったりの帽子をかぶせて。',
    ko: '어울리는 모자를 씌워 줘.',
    de: 'Gib jedem den richtigen Hut.',
  },
  win: {
    zh: '驯鹿从不认错人。',
    en: "You can't fool a reindeer.",
    tw: '馴鹿從不認錯人。',
    ja: 'トナカイはだまされない。',
    ko: '순록은 못 속여.',
    de: 'Ein Rentier lässt sich nicht täuschen.',
  },
  hint: {
    zh: '胡子可以是假的，驯鹿不会。',
    en: 'A beard can be false. Whom does the reindeer like?',
    tw: '鬍子可以是假的，馴鹿不會。',
    ja: 'ひげは偽物かも。トナカイがなついているのは？',
    ko: '수염은 가짜일 수도 있어. 순록은 누굴 따를까?',
    de: 'Bärte kann man ankleben. Wen mag das Rentier?',
  },
} satisfies LevelWords;
