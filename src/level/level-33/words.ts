/*
 * Supplies the search texts. The spread comes first, so the win line below replaces any win the
 * shared set holds.
 */
import friskingWords from '../../component/frisking/words';
import type { LevelWords } from '../../language/text';

export default {
  ...friskingWords.oneGlass,
  win: {
    zh: '口袋就是用来装这个的。',
    en: 'What else would a pouch be for?',
    tw: '口袋就是用來裝這個的。',
    ja: 'ポケットは、このためにある。',
    ko: '주머니는 이럴 때 쓰는 거지.',
    de: 'Wozu hat man sonst einen Beutel?',
  },
} satisfies LevelWords;
