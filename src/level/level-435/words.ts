/*
 * Shares its prompt and hint with the other loose thread levels; only the line after the win
 * belongs to this scarf.
 */
import looseThreadWords from '../../component/loose-thread/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: looseThreadWords.unseen,
  win: {
    zh: '围巾没了，毛线球倒是更好玩。',
    en: 'It was a scarf. Now it is a much better ball.',
    tw: '圍巾沒了，毛線球倒是更好玩。',
    ja: 'マフラーより、毛糸玉のほうが楽しい。',
    ko: '목도리보다 털실 뭉치가 훨씬 재미있다.',
    de: 'Als Schal war es schön. Als Knäuel ist es besser.',
  },
  hint: looseThreadWords.hint,
} satisfies LevelWords;
