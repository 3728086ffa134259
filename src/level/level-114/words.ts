/*
 * Supplies the prompt and win line about missing pieces and borrows the hint.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

/**
 * The hint is the shared `sides` text of line matching.
 */
export default {
  prompt: {
    zh: '少了什么？',
    en: 'What is missing?',
    tw: '少了什麼？',
    ja: '足りないものは？',
    ko: '뭐가 빠졌지?',
    de: 'Was fehlt hier?',
  },
  win: {
    zh: '这下齐了。',
    en: 'Now it is complete.',
    tw: '這下齊了。',
    ja: 'これで完成。',
    ko: '이제 완벽해.',
    de: 'Jetzt ist alles komplett.',
  },
  hint: lineMatchingWords.sides,
} satisfies LevelWords;
