import oddOneOutWords from '../../component/odd-one-out/words';
import type { LevelWords } from '../../language/text';

export default {
  ...oddOneOutWords,
  win: {
    zh: '它嗓门大。',
    en: 'That one is louder.',
    tw: '它嗓門大。',
    ja: '声が大きい。',
    ko: '목소리가 더 크네.',
    de: 'Der ist lauter.',
  },
} satisfies LevelWords;
