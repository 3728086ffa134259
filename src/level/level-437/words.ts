import looseThreadWords from '../../component/loose-thread/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: looseThreadWords.disguise,
  win: {
    zh: '失踪的王冠也找到了。',
    en: 'And there is the missing crown.',
    tw: '失蹤的王冠也找到了。',
    ja: '消えた王冠も、ここにあった。',
    ko: '사라진 왕관도 여기 있었네.',
    de: 'Und da ist ja auch die verschwundene Krone.',
  },
  hint: {
    zh: '保安看报纸的时候，绷带松了。',
    en: "The bandage is loose, and the guard can't read all day.",
    tw: '保全看報紙的時候，繃帶鬆了。',
    ja: '警備員が新聞に夢中な間に、包帯を。',
    ko: '경비원이 신문을 보는 사이, 붕대가 풀렸어.',
    de: 'Der Verband ist lose, und der Wärter liest nicht ewig.',
  },
} satisfies LevelWords;
