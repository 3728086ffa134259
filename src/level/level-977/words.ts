/*
 * Picks the prompt and the hint called twice from the shared bubble wrap words and adds a win line
 * of its own.
 */
import bubbleWrapWords from '../../component/bubble-wrap/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: bubbleWrapWords.prompt,
  win: {
    zh: '难怪有人把它包了起来。',
    en: 'So that is why somebody wrapped it up.',
    tw: '難怪有人把它包了起來。',
    ja: 'だれかが包んだ理由がわかった。',
    ko: '누가 왜 싸 놨는지 알겠다.',
    de: 'Jetzt ist klar, warum es jemand eingepackt hat.',
  },
  hint: bubbleWrapWords.twice,
} satisfies LevelWords;
