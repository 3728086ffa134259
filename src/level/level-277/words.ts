/*
 * Keeps only the win line here, and refers to the shared texts for the prompt and the hint about
 * `order`.
 */
import dropPaintWords from '../../component/drop-paint/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: dropPaintWords.prompt,
  win: {
    zh: '法语也会说了。',
    en: 'She even speaks French now.',
    tw: '法語也會說了。',
    ja: 'フランス語まで話しだした。',
    ko: '이제 프랑스어도 해.',
    de: 'Jetzt spricht sie sogar Französisch.',
  },
  hint: dropPaintWords.order,
} satisfies LevelWords;
