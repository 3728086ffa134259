/*
 * Holds what the canal level says in six languages: its task, its hint, the line for a win and the
 * complaint in the speech bubble.
 */
import type { LevelWords } from '../../language/text';

/**
 * The shape is checked by satisfies without losing the exact keys, so the prefab can still read
 * words.stuck.zh.
 */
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
    zh: '这条河太窄了！',
    en: 'This canal is too narrow!',
    tw: '這條河太窄了！',
    ja: 'この運河、せますぎ！',
    ko: '운하가 너무 좁아!',
    de: 'Der Kanal ist zu schmal!',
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
