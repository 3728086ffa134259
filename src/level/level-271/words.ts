/*
 * Gives the level its texts: prompt and hint come from wording shared with sibling levels, and the
 * win line in six languages is its own.
 */
import dropPaintWords from '../../component/drop-paint/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: dropPaintWords.prompt,
  win: {
    zh: '国王可以回家了。',
    en: 'The king can move back in.',
    tw: '國王可以回家了。',
    ja: '王様も帰ってこられる。',
    ko: '왕이 돌아와도 되겠다.',
    de: 'Der König kann wieder einziehen.',
  },
  hint: dropPaintWords.room,
} satisfies LevelWords;
