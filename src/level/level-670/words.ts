/*
 * Extends the shared odd-one-out texts with this level's win line, placed last so that it
 * prevails.
 */
import oddOneOutWords from '../../component/odd-one-out/words';
import type { LevelWords } from '../../language/text';

export default {
  ...oddOneOutWords,
  win: {
    zh: '这封是寄给你的。',
    en: 'That one is for you.',
    tw: '這封是寄給你的。',
    ja: 'それはきみあて。',
    ko: '그건 네 편지야.',
    de: 'Der ist für dich.',
  },
} satisfies LevelWords;
