/*
 * Takes the shared oneGlass texts and replaces the winning line; win must follow the spread to
 * take effect.
 */
import friskingWords from '../../component/frisking/words';
import type { LevelWords } from '../../language/text';

export default {
  ...friskingWords.oneGlass,
  win: {
    zh: '赶在上桌之前，先下手为强。',
    en: 'She strikes first, well before dinner.',
    tw: '趕在上桌之前，先下手為強。',
    ja: 'ごちそうにされる前に先手必勝。',
    ko: '식탁에 오르기 전에 선제공격.',
    de: 'Sie schlägt zu, bevor es Essen gibt.',
  },
} satisfies LevelWords;
