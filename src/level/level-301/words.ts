/*
 * Holds the prompt and the win line of the times-of-day puzzle in six languages and borrows its
 * hint.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

/**
 * The hint comes from the words shared by line-matching levels, so a change to it belongs there.
 */
export default {
  prompt: {
    zh: '早上、中午、晚上，各有什么？',
    en: 'Morning, noon and night: what belongs where?',
    tw: '早上、中午、晚上，各有什麼？',
    ja: '朝、昼、夜。どれがいつのもの？',
    ko: '아침, 점심, 밤. 무엇이 어울릴까?',
    de: 'Morgens, mittags, nachts: Was gehört wozu?',
  },
  win: {
    zh: '充实的一天，该睡了。',
    en: 'A full day. Time for bed.',
    tw: '充實的一天，該睡了。',
    ja: 'いい一日だった。もう寝よう。',
    ko: '꽉 찬 하루. 이제 자자.',
    de: 'Ein voller Tag. Ab ins Bett.',
  },
  hint: lineMatchingWords.rows,
} satisfies LevelWords;
