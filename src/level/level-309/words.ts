/*
 * Holds the texts of the eating level in six languages and reuses the shared row hint.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

/**
 * The win line plays on the chain that is eaten by hand.
 */
export default {
  prompt: {
    zh: '这些该怎么吃？',
    en: 'What do you eat this with?',
    tw: '這些該怎麼吃？',
    ja: '何を使って食べる？',
    ko: '이건 뭘로 먹을까?',
    de: 'Womit isst man das?',
  },
  win: {
    zh: '吃完记得舔手指。',
    en: 'Licking your fingers is allowed.',
    tw: '吃完記得舔手指。',
    ja: '指をなめてもいいよ。',
    ko: '손가락은 핥아도 돼.',
    de: 'Fingerablecken erlaubt.',
  },
  hint: lineMatchingWords.rows,
} satisfies LevelWords;
