/*
 * Supplies the win line for this level and borrows prompt and hint, so a change to the shared
 * wording shows here too.
 */
import dropPaintWords from '../../component/drop-paint/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: dropPaintWords.prompt,
  win: {
    zh: '晚安，殿下。',
    en: 'Good night, Your Highness.',
    tw: '晚安，殿下。',
    ja: 'おやすみなさい、姫。',
    ko: '안녕히 주무세요, 공주님.',
    de: 'Gute Nacht, Hoheit.',
  },
  hint: dropPaintWords.order,
} satisfies LevelWords;
