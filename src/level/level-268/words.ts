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
    zh: '装满三种，滴管就吸不动了。先放下一种。',
    en: 'Three colours, and the dropper is full. Put one down first.',
    tw: '裝滿三種，滴管就吸不動了。先放下一種。',
    ja: 'スポイトは三色でいっぱい。まず一色を出そう。',
    ko: '세 가지 색이면 스포이트가 꽉 차. 먼저 하나를 내려놔.',
    de: 'Nach drei Farben ist die Pipette voll. Setz erst eine ab.',
  },
} satisfies LevelWords;
