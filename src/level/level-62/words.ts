/*
 * Gives the leg-counting level its own win line and hint in six languages, while the prompt comes
 * from the words shared by the sums.
 */
import sumsWords from '../../component/sums/words';
import type { LevelWords } from '../../language/text';

/**
 * A new wording of the prompt belongs in the shared words, since it isn't copied here.
 */
export default {
  prompt: sumsWords.prompt,
  win: {
    zh: '腿比尾巴好数。',
    en: 'Legs are easier to count than tails.',
    tw: '腿比尾巴好數。',
    ja: '足のほうがしっぽより数えやすい。',
    ko: '꼬리보다 다리가 세기 쉬워.',
    de: 'Beine zählen sich leichter als Schwänze.',
  },
  hint: {
    zh: '它们站在什么上面？',
    en: 'What do they stand on?',
    tw: '牠們站在什麼上面？',
    ja: '何で立っている？',
    ko: '뭘로 서 있지?',
    de: 'Worauf stehen sie?',
  },
} satisfies LevelWords;
