/*
 * Takes the shared oneGlass texts of the frisking levels and adds a winning line of its own. It
 * comes after the spread, so it would replace a shared one.
 */
import friskingWords from '../../component/frisking/words';
import type { LevelWords } from '../../language/text';

export default {
  ...friskingWords.oneGlass,
  win: {
    zh: '鱼不是武器，是点心。',
    en: 'The fish is not a weapon. It is lunch.',
    tw: '魚不是武器，是點心。',
    ja: '魚は武器じゃなくて、おやつ。',
    ko: '물고기는 무기가 아니라 간식.',
    de: 'Der Fisch ist keine Waffe, sondern Mittagessen.',
  },
} satisfies LevelWords;
