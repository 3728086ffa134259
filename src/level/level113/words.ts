import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '谁怕谁？',
    en: 'Who fears whom?',
    tw: '誰怕誰？',
    ja: 'だれがだれをこわがる？',
    ko: '누가 누굴 무서워할까?',
    de: 'Wer hat Angst vor wem?',
  },
  win: {
    zh: '一个比一个怕。',
    en: 'There is always somebody bigger.',
    tw: '一個比一個怕。',
    ja: '上には上がいる。',
    ko: '뛰는 놈 위에 나는 놈.',
    de: 'Es gibt immer einen Größeren.',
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
