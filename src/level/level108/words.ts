import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '谁的功劳？',
    en: 'Whose work is it?',
    tw: '誰的功勞？',
    ja: 'だれのおかげ？',
    ko: '누구 덕분일까?',
    de: 'Wem verdanken wir was?',
  },
  win: {
    zh: '谢谢大家。',
    en: 'Thanks to all of you.',
    tw: '謝謝大家。',
    ja: 'みんな、ありがとう。',
    ko: '다들 고마워.',
    de: 'Danke euch allen.',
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
