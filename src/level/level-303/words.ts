import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '热的、冷的、湿的，分别连起来。',
    en: 'Hot, cold or wet? Join them.',
    tw: '熱的、冷的、濕的，分別連起來。',
    ja: '熱い、冷たい、ぬれる。つなごう。',
    ko: '뜨거운 것, 차가운 것, 젖는 것. 이어 봐.',
    de: 'Heiß, kalt oder nass? Verbinde.',
  },
  win: {
    zh: '忽冷忽热，小心感冒。',
    en: 'Just right for a bath.',
    tw: '忽冷忽熱，小心感冒。',
    ja: 'まぜればちょうどいいお風呂。',
    ko: '섞으면 딱 목욕물.',
    de: 'Zusammen gibt das ein Bad.',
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
