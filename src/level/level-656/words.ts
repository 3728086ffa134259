/*
 * Adds a win line to the shared odd-one-out texts. It comes after the spread, so it would replace
 * a shared `win`.
 */
import oddOneOutWords from '../../component/odd-one-out/words';
import type { LevelWords } from '../../language/text';

export default {
  ...oddOneOutWords,
  win: {
    zh: '它以为你看不见它。',
    en: "It thought you couldn't see it.",
    tw: '牠以為你看不見牠。',
    ja: '見つからないつもりだった。',
    ko: '안 보일 줄 알았대.',
    de: 'Er dachte, man sieht ihn nicht.',
  },
} satisfies LevelWords;
