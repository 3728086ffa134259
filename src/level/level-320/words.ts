/*
 * Supplies the texts of the repair puzzle in six languages. The prompt's torn, dirty and loose
 * follow the top row's jeans, tooth, and nut and bolt; the hint is shared.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '破了、脏了、松了，怎么办？',
    en: 'Torn, dirty, loose: what helps?',
    tw: '破了、髒了、鬆了，怎麼辦？',
    ja: '破れた、汚れた、ゆるんだ。どう直す？',
    ko: '찢어지고, 더럽고, 헐거워. 어쩌지?',
    de: 'Zerrissen, schmutzig, locker: Was hilft?',
  },
  win: {
    zh: '跟新的一样。',
    en: 'As good as new.',
    tw: '跟新的一樣。',
    ja: '新品みたい。',
    ko: '새것 같아.',
    de: 'Wie neu.',
  },
  hint: lineMatchingWords.rows,
} satisfies LevelWords;
