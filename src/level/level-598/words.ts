/*
 * Pairs the sky ladder's task and hint with a win line, in six languages, for the player who
 * popped no bubble.
 */
import skyLadderWords from '../../component/sky-ladder/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: skyLadderWords.prompt,
  win: {
    zh: '一个都没捏，厉害。',
    en: 'Not a single pop. Respect.',
    tw: '一個都沒捏，厲害。',
    ja: '一つもつぶさないとは、すごい。',
    ko: '하나도 안 터뜨리다니, 대단해.',
    de: 'Keine einzige Blase. Respekt.',
  },
  hint: skyLadderWords.hint,
} satisfies LevelWords;
