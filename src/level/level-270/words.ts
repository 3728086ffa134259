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
    zh: '马戏团不能没有他。',
    en: 'No circus without him.',
    tw: '馬戲團不能沒有他。',
    ja: '彼がいないとサーカスじゃない。',
    ko: '서커스엔 이 친구가 있어야지.',
    de: 'Ohne ihn kein Zirkus.',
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
