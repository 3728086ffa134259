import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '它会变成什么？',
    en: 'What becomes of it?',
    tw: '它會變成什麼？',
    ja: '何になる？',
    ko: '뭐가 될까?',
    de: 'Was wird daraus?',
  },
  win: {
    zh: '长大真快。',
    en: 'They grow up so fast.',
    tw: '長大真快。',
    ja: '大きくなるのは早い。',
    ko: '참 빨리 큰다.',
    de: 'Wie schnell sie groß werden!',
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
