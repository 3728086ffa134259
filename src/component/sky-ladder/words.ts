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
};
