/*
 * The three lines of one level in six languages: the question, the line for a win and the hint.
 * The hint speaks only of a suit and a funny man; the win line is the one that names the hair, so
 * the solution stays out of the other two.
 */
import type { LevelWords } from '../../language/text';

/**
 * With satisfies the compiler checks the shape against LevelWords, yet the object keeps its own
 * exact type.
 */
export default {
  prompt: {
    zh: '怎样让他的销量涨起来？',
    en: 'How can he sell more balloons?',
    tw: '怎樣讓他的銷量漲起來？',
    ja: 'どうすれば風船が売れる？',
    ko: '어떻게 하면 풍선이 잘 팔릴까?',
    de: 'Wie verkauft er mehr Ballons?',
  },
  win: {
    zh: '一样的气球，一样的人，不一样的头发。',
    en: 'Same balloons, same man. Better hair.',
    tw: '一樣的氣球，一樣的人，不一樣的頭髮。',
    ja: '同じ風船、同じ人、ちがうのは髪だけ。',
    ko: '같은 풍선, 같은 사람, 다른 머리.',
    de: 'Gleiche Ballons, gleicher Mann, bessere Frisur.',
  },
  hint: {
    zh: '西装卖保险，气球要有趣的人来卖。',
    en: 'A suit sells insurance. Balloons need a funny man.',
    tw: '西裝賣保險，氣球要有趣的人來賣。',
    ja: 'スーツは保険向き。風船は楽しい人から。',
    ko: '정장은 보험용. 풍선은 재밌는 사람이 팔아야지.',
    de: 'Ein Anzug verkauft Versicherungen. Ballons brauchen Spaß.',
  },
} satisfies LevelWords;
