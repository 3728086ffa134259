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
    zh: '奶牛也想搬进来。',
    en: 'Even the cows want to move in.',
    tw: '乳牛也想搬進來。',
    ja: '牛も引っ越したがっている。',
    ko: '소들도 이사 오고 싶대.',
    de: 'Sogar die Kühe wollen einziehen.',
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
