/*
 * Keeps only the win line here, in six languages; task and hint are the sky ladder's, so a change
 * there reaches this level.
 */
import skyLadderWords from '../../component/sky-ladder/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: skyLadderWords.prompt,
  win: {
    zh: '蚊子也爬累了。',
    en: 'Even the mosquito held still.',
    tw: '蚊子也爬累了。',
    ja: '蚊もじっとしていた。',
    ko: '모기도 가만히 있었어.',
    de: 'Sogar die Mücke hielt still.',
  },
  hint: skyLadderWords.hint,
} satisfies LevelWords;
