/*
 * Combines the shared texts of the square puzzles with a win line about the parrot.
 */
import coloringWords from '../../component/coloring/words';
import type { LevelWords } from '../../language/text';

/**
 * Later keys replace earlier ones, so `win` has to follow the spread.
 */
export default {
  ...coloringWords.squares,
  win: {
    zh: '他把每种颜色都念了一遍。',
    en: 'He says the name of every colour. Twice.',
    tw: '他把每種顏色都唸了一遍。',
    ja: '色の名前をぜんぶ、二回ずつ言った。',
    ko: '색깔 이름을 전부 두 번씩 말했다.',
    de: 'Er sagt jede Farbe auf. Zweimal.',
  },
} satisfies LevelWords;
