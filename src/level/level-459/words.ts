import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '拯救货船。',
    en: 'Free the cargo ship.',
    tw: '拯救貨船。',
    ja: '貨物船を助けて。',
    ko: '화물선을 구해 줘.',
    de: 'Mach das Frachtschiff wieder flott.',
  },
  stuck: {
    zh: '两头都卡住啦！',
    en: 'Ouch! Stuck at both ends!',
    tw: '兩頭都卡住啦！',
    ja: '両はしがつかえてるの！',
    ko: '양쪽 끝이 다 끼었어!',
    de: 'Aua! Vorn und hinten fest!',
  },
  win: {
    zh: '船不胖，是河太瘦。',
    en: 'Nothing wrong with the ship. The canal was too slim.',
    tw: '船不胖，是河太瘦。',
    ja: '船は悪くない。運河が細すぎた。',
    ko: '배는 멀쩡했다. 운하가 너무 날씬했을 뿐.',
    de: 'Am Schiff lag es nicht. Der Kanal war zu schlank.',
  },
  hint: {
    zh: '船推不动，岸呢？',
    en: "If the ship won't budge, what about the banks?",
    tw: '船推不動，岸呢？',
    ja: '船が動かないなら、岸は？',
    ko: '배가 안 움직이면, 강둑은?',
    de: 'Das Schiff rührt sich nicht. Und die Ufer?',
  },
} satisfies LevelWords;
