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
    zh: '围巾很配你。',
    en: 'That scarf suits you.',
    tw: '圍巾很配你。',
    ja: 'マフラーが似合うね。',
    ko: '목도리가 잘 어울려.',
    de: 'Der Schal steht dir.',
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
