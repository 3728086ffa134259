import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '这些该怎么吃？',
    en: 'What do you eat this with?',
    tw: '這些該怎麼吃？',
    ja: '何を使って食べる？',
    ko: '이건 뭘로 먹을까?',
    de: 'Womit isst man das?',
  },
  win: {
    zh: '吃完记得舔手指。',
    en: 'Licking your fingers is allowed.',
    tw: '吃完記得舔手指。',
    ja: '指をなめてもいいよ。',
    ko: '손가락은 핥아도 돼.',
    de: 'Fingerablecken erlaubt.',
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
