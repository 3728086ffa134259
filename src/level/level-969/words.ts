/*
 * Combines the shared jigsaw words with its own win line, which must follow the spread to prevail.
 */
import jigsawWords from '../../component/jigsaw/words';
import type { LevelWords } from '../../language/text';

export default {
  ...jigsawWords,
  win: {
    zh: '三，二，一……',
    en: 'Three, two, one...',
    tw: '三，二，一……',
    ja: '三、二、一…',
    ko: '셋, 둘, 하나…',
    de: 'Drei, zwei, eins ...',
  },
} satisfies LevelWords;
