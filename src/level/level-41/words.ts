/*
 * Holds the centipede's win line and hint in six languages, with the prompt taken from the shared
 * consultation words.
 */
import consultationWords from '../../component/consultation/words';
import type { LevelWords } from '../../language/text';

/**
 * The win line counts eighteen feet, and that number comes from the drawing's list of walking
 * parts, so the two have to agree.
 */
export default {
  prompt: consultationWords.prompt,
  win: {
    zh: '十八只脚，疼的只有一只。',
    en: 'Eighteen feet, and it was only one toe.',
    tw: '十八隻腳，疼的只有一隻。',
    ja: '足は十八本。痛いのは一本だけ。',
    ko: '발이 열여덟 개, 아픈 건 하나뿐.',
    de: 'Achtzehn Füße, und es war nur ein Zeh.',
  },
  hint: {
    zh: '靴子里也照一照，一只一只来。',
    en: 'Look into the boots, too. One after the other.',
    tw: '靴子裡也照一照，一隻一隻來。',
    ja: '長ぐつの中も、一つずつのぞいてみよう。',
    ko: '장화 속도 하나씩 들여다봐.',
    de: 'Schau auch in die Stiefel. In einen nach dem anderen.',
  },
} satisfies LevelWords;
