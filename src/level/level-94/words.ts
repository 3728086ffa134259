/*
 * Reuses the shared oneGlass texts; win comes after the spread and so replaces any shared one.
 */
import friskingWords from '../../component/frisking/words';
import type { LevelWords } from '../../language/text';

export default {
  ...friskingWords.oneGlass,
  win: {
    zh: '其实她只是想抱抱。',
    en: 'All she wanted was a hug.',
    tw: '其實她只是想抱抱。',
    ja: '本当は抱きしめてほしいだけ。',
    ko: '사실은 안기고 싶었을 뿐.',
    de: 'Eigentlich wollte sie nur kuscheln.',
  },
} satisfies LevelWords;
