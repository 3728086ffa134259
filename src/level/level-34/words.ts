/*
 * Supplies the search texts. Only the win line is specific here, and it must follow the spread to
 * take effect.
 */
import friskingWords from '../../component/frisking/words';
import type { LevelWords } from '../../language/text';

export default {
  ...friskingWords.oneGlass,
  win: {
    zh: '她说：这根是备用的鼻子。',
    en: '"That one is my spare nose," she says.',
    tw: '她說：這根是備用的鼻子。',
    ja: '「それは予備の鼻です」',
    ko: '"그건 예비 코예요."',
    de: '„Das ist meine Ersatznase“, sagt sie.',
  },
} satisfies LevelWords;
