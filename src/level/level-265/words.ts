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
    zh: '好狗狗！',
    en: "Who's a good boy?",
    tw: '好狗狗！',
    ja: 'いい子だ！',
    ko: '착하지!',
    de: 'Braver Hund!',
  },
  hint: {
    zh: '装满三种，滴管就吸不动了。先放下一种。',
    en: 'Three colours, and the dropper is full. Put one down first.',
    tw: '裝滿三種，滴管就吸不動了。先放下一種。',
    ja: 'スポイトは三色でいっぱい。まず一色を出そう。',
    ko: '세 가지 색이면 스포이트가 꽉 차. 먼저 하나를 내려놔.',
    de: 'Nach drei Farben ist die Pipette voll. Setz erst eine ab.',
  },
} satisfies LevelWords;
