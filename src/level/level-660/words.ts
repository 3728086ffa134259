/*
 * Shared odd-one-out texts, with a win line about the cat whose smile was real.
 */
import oddOneOutWords from '../../component/odd-one-out/words';
import type { LevelWords } from '../../language/text';

export default {
  ...oddOneOutWords,
  win: {
    zh: '它笑得更真心。',
    en: 'That smile was real.',
    tw: '牠笑得更真心。',
    ja: '本気で笑っていた。',
    ko: '진짜로 웃고 있었어.',
    de: 'Das Lächeln war echt.',
  },
} satisfies LevelWords;
