/** What every shelf asks. */
export default {
  prompt: {
    zh: '按照不同类别分类。',
    en: 'Sort them into two kinds.',
    tw: '按照不同類別分類。',
    ja: '2種類に分けよう。',
    ko: '두 종류로 나눠 봐.',
    de: 'Sortiere sie in zwei Gruppen.',
  },
};
