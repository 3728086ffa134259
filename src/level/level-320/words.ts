import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '破了、脏了、松了，怎么办？',
    en: 'Torn, dirty, loose: what helps?',
    tw: '破了、髒了、鬆了，怎麼辦？',
    ja: '破れた、汚れた、ゆるんだ。どう直す？',
    ko: '찢어지고, 더럽고, 헐거워. 어쩌지?',
    de: 'Zerrissen, schmutzig, locker: Was hilft?',
  },
  win: {
    zh: '跟新的一样。',
    en: 'As good as new.',
    tw: '跟新的一樣。',
    ja: '新品みたい。',
    ko: '새것 같아.',
    de: 'Wie neu.',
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
