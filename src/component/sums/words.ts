/** What every sum asks. */
export default {
  prompt: {
    zh: '算一算。',
    en: 'Do the sum.',
    tw: '算一算。',
    ja: '計算しよう。',
    ko: '계산해 봐.',
    de: 'Rechne nach.',
  },
};
