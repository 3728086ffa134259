/** What pictures that have lost their colours ask and hint. */
export default {
  prompt: {
    zh: '将图片的颜色补全。',
    en: 'Bring back all the colours.',
    tw: '將圖片的顏色補全。',
    ja: '絵の色をぜんぶ戻して。',
    ko: '그림의 색을 모두 되찾아 줘.',
    de: 'Gib dem Bild alle Farben zurück.',
  },
  squares: {
    prompt: {
      zh: '为图画填色。',
      en: 'Bring the colours back.',
      tw: '為圖畫填色。',
      ja: '絵に色をぬって。',
      ko: '그림에 색을 칠해 줘.',
      de: 'Bring die Farben zurück.',
    },
    hint: {
      zh: '没有颜色的地方还缺一块板。',
      en: 'Every square wants a board. None may stay grey.',
      tw: '沒有顏色的地方還缺一塊板。',
      ja: '灰色のマスが残らないように。',
      ko: '회색 칸이 남지 않게 해.',
      de: 'Kein Feld darf grau bleiben.',
    },
  },
};
