/** What everybody in love asks. */
export default {
  prompt: {
    zh: '亲吻小姐姐。',
    en: 'Give the young lady a kiss.',
    tw: '親親這位小姐。',
    ja: 'おねえさんにキスしよう。',
    ko: '아가씨에게 뽀뽀해 줘.',
    de: 'Gib der jungen Dame einen Kuss.',
  },
};
