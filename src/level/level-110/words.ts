/*
 * Supplies the prompt and win line of this sheet and borrows its hint.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

/**
 * The hint is the shared `sides` text, so a change there reaches this level too.
 */
export default {
  prompt: {
    zh: '谁离不开谁？',
    en: 'One is no good without the other.',
    tw: '誰離不開誰？',
    ja: 'いつもいっしょなのは、どれとどれ？',
    ko: '뭐랑 뭐가 늘 함께일까?',
    de: 'Eins ohne das andere taugt nichts.',
  },
  win: {
    zh: '总算凑齐了。',
    en: 'Together at last.',
    tw: '總算湊齊了。',
    ja: 'やっとそろった。',
    ko: '드디어 다 모였다.',
    de: 'Endlich vereint.',
  },
  hint: lineMatchingWords.sides,
} satisfies LevelWords;
