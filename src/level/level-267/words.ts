/*
 * Joins its own win line to the shared prompt and to the shared hint named order, which differs
 * from the neighbouring levels' choice.
 */
import dropPaintWords from '../../component/drop-paint/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: dropPaintWords.prompt,
  win: {
    zh: '这下认得出来了。',
    en: 'Now his mother knows him again.',
    tw: '這下認得出來了。',
    ja: 'これでだれだかわかる。',
    ko: '이제 누군지 알겠네.',
    de: 'Jetzt erkennt ihn auch seine Mutter.',
  },
  hint: dropPaintWords.order,
} satisfies LevelWords;
