/*
 * Holds the cat clock's prompt, win and hint texts in six languages. The hint gives away the one
 * thing a player can do here, since the clock runs without being touched.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '滴答，滴答',
    en: 'Tick, tock',
    tw: '滴答，滴答',
    ja: 'チクタク',
    ko: '똑딱똑딱',
    de: 'Tick, tack',
  },
  win: {
    zh: '它从不迟到。',
    en: 'It is never late.',
    tw: '它從不遲到。',
    ja: '遅刻はしない。',
    ko: '한 번도 늦은 적이 없어.',
    de: 'Sie kommt nie zu spät.',
  },
  hint: {
    zh: '点一下，它就换个节奏。',
    en: 'A tap changes its tempo.',
    tw: '點一下，它就換個節奏。',
    ja: 'タップするとテンポが変わる。',
    ko: '톡 치면 빠르기가 바뀌어.',
    de: 'Ein Tipp ändert das Tempo.',
  },
} satisfies LevelWords;
