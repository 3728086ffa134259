/*
 * Adds a win line to the shared one-glass texts; standing after the spread, it would replace a
 * shared win.
 */
import friskingWords from '../../component/frisking/words';
import type { LevelWords } from '../../language/text';

export default {
  ...friskingWords.oneGlass,
  win: {
    zh: '枕头大战，她准备好了。',
    en: 'She came prepared for the pillow fight.',
    tw: '枕頭大戰，她準備好了。',
    ja: 'まくら投げの準備は万全。',
    ko: '베개 싸움 준비 완료.',
    de: 'Zur Kissenschlacht kommt sie vorbereitet.',
  },
} satisfies LevelWords;
