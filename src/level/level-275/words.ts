/*
 * Adds a win line of its own to the shared prompt and `room` hint; `satisfies` has the compiler
 * check the shape.
 */
import dropPaintWords from '../../component/drop-paint/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: dropPaintWords.prompt,
  win: {
    zh: '奶牛也想搬进来。',
    en: 'Even the cows want to move in.',
    tw: '乳牛也想搬進來。',
    ja: '牛も引っ越したがっている。',
    ko: '소들도 이사 오고 싶대.',
    de: 'Sogar die Kühe wollen einziehen.',
  },
  hint: dropPaintWords.room,
} satisfies LevelWords;
