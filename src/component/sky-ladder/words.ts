/**
 * The ladder level's texts, by purpose and then by language. Each entry has the same six language
 * keys; the scene puts the `zh` text of `start` and `alone` into its nodes.
 */
export default {
  start: { zh: '开始', en: 'Start', tw: '開始', ja: 'スタート', ko: '시작', de: 'Start' },
  alone: {
    zh: '我自己能爬！',
    en: 'I can do it alone!',
    tw: '我自己能爬！',
    ja: '一人でできるよ！',
    ko: '혼자 할 수 있어!',
    de: 'Das kann ich allein!',
  },
  prompt: {
    zh: '登天梯上天堂',
    en: 'Get him up to the clouds.',
    tw: '登天梯上天堂',
    ja: '雲の上まで登らせて。',
    ko: '구름 위까지 올려 보내 줘.',
    de: 'Bring ihn hinauf zu den Wolken.',
  },
  hint: {
    zh: '他不需要你帮忙。',
    en: 'He needs no help at all.',
    tw: '他不需要你幫忙。',
    ja: '手助けはいらない。',
    ko: '도움은 필요 없대.',
    de: 'Er braucht keine Hilfe.',
  },
};
