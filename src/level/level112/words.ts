import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '穿什么，带什么，去哪里？',
    en: 'What to wear, what to take, where to go?',
    tw: '穿什麼，帶什麼，去哪裡？',
    ja: '何を着て、何を持って、どこへ行く？',
    ko: '뭘 입고, 뭘 들고, 어디로 갈까?',
    de: 'Was anziehen, was mitnehmen, wohin?',
  },
  win: {
    zh: '动起来。',
    en: 'Off you go.',
    tw: '動起來。',
    ja: 'さあ、運動だ。',
    ko: '자, 움직이자.',
    de: "Auf geht's.",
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
