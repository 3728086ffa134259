/*
 * Holds the texts of the level in six languages, with the captions for the two gates.
 */
import type { LevelWords } from '../../language/text';

/**
 * firstDoor goes on the cow's gate and secondDoor on the one that opens. Both must fit a plate 108
 * wide at size 36, so keep them short.
 */
export default {
  prompt: {
    zh: '把羊赶进羊圈。',
    en: 'Drive the sheep into the pen.',
    tw: '把羊趕進羊圈。',
    ja: '羊を囲いに入れよう。',
    ko: '양을 우리로 몰아 줘.',
    de: 'Treib das Schaf in den Pferch.',
  },
  win: {
    zh: '羊又不会自己开门。',
    en: "Sheep don't do doors.",
    tw: '羊又不會自己開門。',
    ja: '羊はドアを開けられない。',
    ko: '양은 문을 못 연다.',
    de: 'Türen sind nicht so ihr Ding.',
  },
  hint: {
    zh: '撞门不礼貌，羊也知道。',
    en: "It would go in, but it can't get through wood.",
    tw: '撞門不禮貌，羊也知道。',
    ja: '入りたくても、板は通り抜けられない。',
    ko: '들어가고 싶어도 나무판은 못 뚫어.',
    de: 'Es würde ja gern. Aber durch Holz kommt es nicht.',
  },
  firstDoor: { zh: '门1', en: 'Door 1', tw: '門1', ja: 'ドア1', ko: '문 1', de: 'Tür 1' },
  secondDoor: { zh: '门2', en: 'Door 2', tw: '門2', ja: 'ドア2', ko: '문 2', de: 'Tür 2' },
} satisfies LevelWords;
