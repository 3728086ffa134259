/*
 * Holds the texts of the leg counting level in six languages.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

/**
 * The shared hint explains the rows only and leaves the counting to the player.
 */
export default {
  prompt: {
    zh: '数一数腿。',
    en: 'Count the legs.',
    tw: '數一數腿。',
    ja: '足を数えて。',
    ko: '다리를 세어 봐.',
    de: 'Zähl die Beine.',
  },
  win: {
    zh: '鞋店老板笑了。',
    en: 'The shoe shop is delighted.',
    tw: '鞋店老闆笑了。',
    ja: '靴屋さんが喜んだ。',
    ko: '신발 가게가 신났어.',
    de: 'Das freut den Schuhladen.',
  },
  hint: lineMatchingWords.rows,
} satisfies LevelWords;
