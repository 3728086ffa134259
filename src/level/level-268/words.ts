import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '用滴管调整画作，使颜色正确。',
    en: 'Use the dropper to put the colours right.',
    tw: '用滴管調整畫作，使顏色正確。',
    ja: 'スポイトで正しい色に直して。',
    ko: '스포이트로 색을 제자리에 옮겨.',
    de: 'Bring die Farben mit der Pipette an ihren Platz.',
  },
  win: {
    zh: '南极不缺颜色。',
    en: 'Even the South Pole has colours.',
    tw: '南極不缺顏色。',
    ja: '南極にも色はある。',
    ko: '남극에도 색이 있지.',
    de: 'Auch der Südpol hat Farben.',
  },
  hint: {
    zh: '先把占着位置的颜色吸走。',
    en: 'First suck up what is in the way.',
    tw: '先把占著位置的顏色吸走。',
    ja: 'まず、じゃまな色を吸い取って。',
    ko: '먼저 자리를 차지한 색을 빨아들여.',
    de: 'Saug zuerst auf, was im Weg ist.',
  },
} satisfies LevelWords;
