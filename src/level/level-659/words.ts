/*
 * Shared odd-one-out texts, with a win line that puts the different moon down to its mood.
 */
import oddOneOutWords from '../../component/odd-one-out/words';
import type { LevelWords } from '../../language/text';

export default {
  ...oddOneOutWords,
  win: {
    zh: '月亮今天心情不一样。',
    en: 'Even the moon has moods.',
    tw: '月亮今天心情不一樣。',
    ja: '月にも気分がある。',
    ko: '달도 기분이 있지.',
    de: 'Auch der Mond hat Launen.',
  },
} satisfies LevelWords;
