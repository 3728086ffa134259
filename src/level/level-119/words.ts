/*
 * Reuses the shared texts of the square puzzles, with its own win line placed last so that it
 * counts.
 */
import coloringWords from '../../component/coloring/words';
import type { LevelWords } from '../../language/text';

export default {
  ...coloringWords.squares,
  win: {
    zh: '晒黑之前，先上色。',
    en: 'First some colour, then some sun.',
    tw: '曬黑之前，先上色。',
    ja: '日焼けの前に、まず色を。',
    ko: '태우기 전에 색부터.',
    de: 'Erst Farbe, dann Bräune.',
  },
} satisfies LevelWords;
