/*
 * Holds the question, the winning line and the hint of the level in six languages. The hint names
 * the downward pull, without which the right choice is refused.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '谁更高？',
    en: 'Who is taller?',
    tw: '誰更高？',
    ja: '背が高いのはどっち？',
    ko: '누가 더 클까?',
    de: 'Wer ist größer?',
  },
  win: {
    zh: '另一位的箱子更高。',
    en: 'The other one has taller boxes.',
    tw: '另一位的箱子更高。',
    ja: 'もう一人は箱が高い。',
    ko: '다른 쪽은 상자가 더 높아.',
    de: 'Der andere hat die größeren Kisten.',
  },
  hint: {
    zh: '布后面是什么？往下拉。',
    en: 'What is behind the sheets? Pull them down.',
    tw: '布後面是什麼？往下拉。',
    ja: '布の後ろは？下に引いて。',
    ko: '천 뒤엔 뭐가 있지? 아래로 당겨.',
    de: 'Was ist hinter den Tüchern? Zieh sie herunter.',
  },
} satisfies LevelWords;
