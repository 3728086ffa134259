/*
 * Texts for the chains of fear, with the hint shared with other chain sheets.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

/**
 * The prompt asks for a direction, from the frightened to the feared.
 */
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
  hint: lineMatchingWords.rows,
} satisfies LevelWords;
