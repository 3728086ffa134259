/*
 * Gives the finger-counting level its own win line and hint in six languages, and borrows the
 * prompt from the shared words of the sums.
 */
import sumsWords from '../../component/sums/words';
import type { LevelWords } from '../../language/text';

/**
 * The win line explains why horns and fist make 2: the fist adds nothing.
 */
export default {
  prompt: sumsWords.prompt,
  win: {
    zh: '拳头：零蛋，但有力。',
    en: 'A fist counts as zero. A strong zero.',
    tw: '拳頭：零蛋，但有力。',
    ja: 'グーはゼロ。でも力強い。',
    ko: '주먹은 영. 하지만 힘은 세.',
    de: 'Eine Faust ist null. Aber kräftig.',
  },
  hint: {
    zh: '举起来的才算。',
    en: 'Only what stands up counts.',
    tw: '舉起來的才算。',
    ja: '立っているものだけ数えよう。',
    ko: '펴진 것만 세어 봐.',
    de: 'Nur was hochsteht, zählt.',
  },
} satisfies LevelWords;
