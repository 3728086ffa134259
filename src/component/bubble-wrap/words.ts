/** What a sheet asks, and what is to be known about it. */
export default {
  prompt: {
    zh: '捏爆所有泡泡。',
    en: 'Pop all the bubbles.',
    tw: '捏爆所有泡泡。',
    ja: 'プチプチをぜんぶつぶそう。',
    ko: '뽁뽁이를 전부 터뜨려.',
    de: 'Lass alle Blasen platzen.',
  },
  row: {
    zh: '手指滑过去，一排全破。',
    en: 'Slide along a row.',
    tw: '手指滑過去，一排全破。',
    ja: '列を指でなぞって。',
    ko: '한 줄을 쓸어 봐.',
    de: 'Streich über eine Reihe.',
  },
  twice: {
    zh: '有的泡泡里还有一个泡泡。',
    en: 'Some bubbles have another one inside.',
    tw: '有的泡泡裡還有一個泡泡。',
    ja: '中にもう一つ入っているのもある。',
    ko: '속에 하나 더 든 것도 있어.',
    de: 'In manchen steckt noch eine.',
  },
};
