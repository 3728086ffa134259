/*
 * Holds the question, the winning line and the hint of one level, each in the same six languages;
 * `satisfies` checks their shape without widening the type of the exported object.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '怎样哄他开心？',
    en: 'What would cheer him up?',
    tw: '怎樣哄他開心？',
    ja: 'どうすれば元気になる？',
    ko: '어떻게 하면 기분이 풀릴까?',
    de: 'Womit kann man ihn aufheitern?',
  },
  win: {
    zh: '西兰花下次一定。',
    en: 'Broccoli next time. Promise.',
    tw: '花椰菜下次一定。',
    ja: 'ブロッコリーは、また今度。',
    ko: '브로콜리는 다음에 꼭.',
    de: 'Brokkoli gibt es nächstes Mal. Versprochen.',
  },
  hint: {
    zh: '好东西都罩起来了。',
    en: 'The best is kept under glass.',
    tw: '好東西都罩起來了。',
    ja: 'いちばんいい物は、ガラスの中。',
    ko: '제일 좋은 건 유리 안에 있어.',
    de: 'Das Beste steht unter Glas.',
  },
} satisfies LevelWords;
