/*
 * Holds the question, the hint and the closing line of level 84 in six languages. The hint gives
 * both steps: paper is pulled up, and stones do not count as water, which rules out the
 * fullest-looking glass.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '那杯水最多？',
    en: 'Which glass has the most water?',
    tw: '哪杯水最多？',
    ja: '水がいちばん多いのは？',
    ko: '물이 가장 많은 컵은?',
    de: 'In welchem Glas ist am meisten Wasser?',
  },
  win: {
    zh: '骆驼：石头我先留着。',
    en: 'Camel: The rocks can wait.',
    tw: '駱駝：石頭我先留著。',
    ja: 'ラクダ「石はあとでいいや」',
    ko: '낙타: 돌은 나중에.',
    de: 'Kamel: Die Steine hebe ich mir auf.',
  },
  hint: {
    zh: '把纸往上揭开。石头不是水。',
    en: "Pull the paper up. And rocks aren't water.",
    tw: '把紙往上掀開。石頭不是水。',
    ja: '紙を上にめくって。石は水じゃないよ。',
    ko: '종이를 위로 걷어 봐. 돌은 물이 아니야.',
    de: 'Zieh das Papier nach oben. Und Steine sind kein Wasser.',
  },
} satisfies LevelWords;
