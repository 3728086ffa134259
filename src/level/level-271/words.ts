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
    zh: '国王可以回家了。',
    en: 'The king can move back in.',
    tw: '國王可以回家了。',
    ja: '王様も帰ってこられる。',
    ko: '왕이 돌아와도 되겠다.',
    de: 'Der König kann wieder einziehen.',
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
