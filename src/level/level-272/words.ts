/*
 * Joins this level's own win line with the shared prompt and the shared hint kept under `order`.
 */
import dropPaintWords from '../../component/drop-paint/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: dropPaintWords.prompt,
  win: {
    zh: '围巾很配你。',
    en: 'That scarf suits you.',
    tw: '圍巾很配你。',
    ja: 'マフラーが似合うね。',
    ko: '목도리가 잘 어울려.',
    de: 'Der Schal steht dir.',
  },
  hint: dropPaintWords.order,
} satisfies LevelWords;
