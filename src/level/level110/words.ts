import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '什么天，带什么，见到谁？',
    en: "What's the weather, what do you take, who do you meet?",
    tw: '什麼天，帶什麼，見到誰？',
    ja: 'この天気、何を持って、だれに会う？',
    ko: '이 날씨엔 뭘 챙기고 누굴 만날까?',
    de: 'Welches Wetter, was brauchst du, wen triffst du?',
  },
  win: {
    zh: '出门看天。',
    en: 'Look up before you go out.',
    tw: '出門看天。',
    ja: '出かける前に空を見よう。',
    ko: '나가기 전에 하늘을 봐.',
    de: 'Erst zum Himmel schauen, dann raus.',
  },
  hint: {
    zh: '每排选一张，从上到下连起来。',
    en: 'One card of each row, from top to bottom.',
    tw: '每排選一張，從上到下連起來。',
    ja: '一列から一枚ずつ、上から下へつなごう。',
    ko: '줄마다 한 장씩, 위에서 아래로 이어.',
    de: 'Aus jeder Reihe eine Karte, von oben nach unten.',
  },
} satisfies LevelWords;
