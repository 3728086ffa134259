export default {
  metres: { zh: '%d米', en: '%d m', tw: '%d公尺', ja: '%d m', ko: '%d m', de: '%d m' },
  prompt: {
    zh: '接住脖子，不断变长。',
    en: 'Catch every piece and grow tall!',
    tw: '接住脖子，不斷變長。',
    ja: '首を全部受けとめて、大きくなろう！',
    ko: '목을 다 받아서 쑥쑥 크자!',
    de: 'Fang alle Teile und werd groß!',
  },
  follows: {
    zh: '手指别离开屏幕，左右滑，它马上跟着走。',
    en: 'Keep your finger on the screen and slide. It follows at once.',
    tw: '手指別離開螢幕，左右滑，牠馬上跟著走。',
    ja: '指を離さず左右にすべらせよう。すぐについてくるよ。',
    ko: '손가락을 떼지 말고 좌우로 밀어. 바로 따라와.',
    de: 'Lass den Finger auf dem Bildschirm und schieb. Sie folgt sofort.',
  },
  rows: {
    zh: '有时一掉就是一长串。接完最后一节再走。',
    en: 'Some come in a long row. Stay until the last one is down.',
    tw: '有時一掉就是一長串。接完最後一節再走。',
    ja: '続けて何個も落ちてくる。最後の一つまで動かないで。',
    ko: '한 줄로 이어서 떨어지기도 해. 마지막까지 자리를 지켜.',
    de: 'Manchmal kommt eine ganze Reihe. Bleib, bis das letzte Teil da ist.',
  },
};
