/** What the parlour's customers ask for, and what they choose from. */
export default {
  makeUp: {
    zh: '给美女化妆。',
    en: 'Do her make-up.',
    tw: '給美女化妝。',
    ja: '彼女にメイクをしてあげて。',
    ko: '예쁘게 화장해 줘.',
    de: 'Schmink sie.',
  },
  pattern: {
    zh: '选一个图案',
    en: 'Pick a picture',
    tw: '選一個圖案',
    ja: '絵を選んで',
    ko: '그림을 골라 봐',
    de: 'Such ein Bild aus',
  },
};
