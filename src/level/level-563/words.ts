/*
 * Holds the prompt, win line and hint of the level in six languages, which satisfies checks
 * against LevelWords while the object keeps its own precise type.
 */
import type { LevelWords } from '../../language/text';

/**
 * The lines are free renderings, not literal ones: German names the bad aim first, English the
 * short reach.
 */
export default {
  prompt: {
    zh: '让他别再欺负人了。',
    en: 'Stop the bullying.',
    tw: '讓他別再欺負人了。',
    ja: 'いじめをやめさせて。',
    ko: '괴롭힘을 멈춰 줘.',
    de: 'Mach Schluss mit dem Ärgern.',
  },
  win: {
    zh: '一个够不着，一个投不准。合起来刚好。',
    en: "One can't reach, one can't aim. Together they dunk.",
    tw: '一個搆不著，一個投不準。合起來剛好。',
    ja: '届かない子と、入らない子。二人ならダンク。',
    ko: '하나는 안 닿고, 하나는 안 들어간다. 둘이면 덩크.',
    de: 'Einer trifft nicht, einer kommt nicht ran. Zusammen geht es.',
  },
  hint: {
    zh: '也许他们只是还没做过朋友。',
    en: "Maybe they just haven't met properly.",
    tw: '也許他們只是還沒做過朋友。',
    ja: 'まだ友だちになっていないだけかも。',
    ko: '아직 친구가 안 돼 봐서 그럴지도.',
    de: 'Vielleicht kennen sie sich nur noch nicht richtig.',
  },
} satisfies LevelWords;
