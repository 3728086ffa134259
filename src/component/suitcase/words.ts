/** What every suitcase asks. */
export default {
  prompt: {
    zh: '将行李箱装满。',
    en: 'Pack the suitcase.',
    tw: '把行李箱裝滿。',
    ja: '全部カバンに詰めよう。',
    ko: '가방에 모두 담아 줘.',
    de: 'Pack den Koffer voll.',
  },
};
