/*
 * Combines the shared odd-one-out texts with this level's own win line, which overrides any win
 * spread before it.
 */
import oddOneOutWords from '../../component/odd-one-out/words';
import type { LevelWords } from '../../language/text';

export default {
  ...oddOneOutWords,
  win: {
    zh: '只有它那儿在下雪。',
    en: 'It only snows on one of them.',
    tw: '只有它那裡在下雪。',
    ja: '雪が降るのは一か所だけ。',
    ko: '거기만 눈이 와.',
    de: 'Es schneit nur bei einem.',
  },
} satisfies LevelWords;
