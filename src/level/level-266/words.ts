/*
 * Adds its own win line to the shared prompt and hint, so a change to those shows in other
 * painting levels too.
 */
import dropPaintWords from '../../component/drop-paint/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: dropPaintWords.prompt,
  win: {
    zh: '一天又开始了。',
    en: 'Another day can begin.',
    tw: '一天又開始了。',
    ja: '新しい一日が始まる。',
    ko: '새 하루가 시작됐어.',
    de: 'Ein neuer Tag kann beginnen.',
  },
  hint: dropPaintWords.way,
} satisfies LevelWords;
