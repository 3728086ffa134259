import type { LevelWords } from '../../language/text';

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
  hint: {
    zh: '每排选一张，从上到下连起来。',
    en: 'One card of each row, from top to bottom.',
    tw: '每排選一張，從上到下連起來。',
    ja: '一列から一枚ずつ、上から下へつなごう。',
    ko: '줄마다 한 장씩, 위에서 아래로 이어.',
    de: 'Aus jeder Reihe eine Karte, von oben nach unten.',
  },
} satisfies LevelWords;
