/**
 * Holds what the giraffe levels say, by purpose and then by language. In `metres`, `%d` has to
 * stay in each language: the rules put the number of caught pieces there. The advice to stay for a
 * long row holds because all pieces of a column fall at the same x.
 */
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
    zh: '手指别离开屏幕，左右滑，让它站到掉下来的脖子正下方。',
    en: 'Keep your finger on the screen and slide its head under the next piece.',
    tw: '手指別離開螢幕，左右滑，讓牠站到掉下來的脖子正下方。',
    ja: '指を離さず左右にすべらせて、次の一つの真下に行こう。',
    ko: '손가락을 떼지 말고 좌우로 밀어, 다음 조각 바로 아래로 가.',
    de: 'Lass den Finger auf dem Bildschirm und schieb ihren Kopf unter das nächste Teil.',
  },
  rows: {
    zh: '左右滑到脖子的正下方。有时一掉就是一长串，接完最后一节再走。',
    en: 'Slide under the next piece. Some come in a long row: stay until the last one is down.',
    tw: '左右滑到脖子的正下方。有時一掉就是一長串，接完最後一節再走。',
    ja: '次の一つの真下へ。続けて何個も落ちてくる時は、最後の一つまで動かないで。',
    ko: '다음 조각 바로 아래로 밀어. 한 줄로 이어서 떨어질 땐 마지막까지 자리를 지켜.',
    de: 'Schieb sie unter das nächste Teil. Kommt eine ganze Reihe, bleib, bis das letzte da ist.',
  },
};
