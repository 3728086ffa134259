/** What every pile asks. */
export default {
  prompt: {
    zh: '将物品分类。',
    en: 'Sort these things.',
    tw: '將物品分類。',
    ja: '正しく分けよう。',
    ko: '종류별로 나눠 봐.',
    de: 'Sortiere die Dinge.',
  },
};
