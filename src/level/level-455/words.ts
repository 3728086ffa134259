/*
 * Holds the question, the closing line and the hint of the river level, each in the same six
 * languages. The satisfies check makes the compiler compare the shape with LevelWords, while the
 * literal types stay available to whoever imports the object.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '怎么过河呢？',
    en: 'How can he cross the river?',
    tw: '怎麼過河呢？',
    ja: 'どうやって川を渡る？',
    ko: '강을 어떻게 건널까?',
    de: 'Wie kommt er über den Fluss?',
  },
  win: {
    zh: '他差点忘了自己是企鹅。',
    en: 'He had nearly forgotten that he was a penguin.',
    tw: '他差點忘了自己是企鵝。',
    ja: '自分がペンギンだと忘れかけていた。',
    ko: '자기가 펭귄인 걸 깜빡할 뻔했다.',
    de: 'Fast hätte er vergessen, dass er ein Pinguin ist.',
  },
  hint: {
    zh: '谁旅行还背个船锚？',
    en: 'Who goes hiking with an anchor?',
    tw: '誰旅行還背個船錨？',
    ja: 'いかりを背負って旅する人がいる？',
    ko: '누가 닻을 메고 여행을 가지?',
    de: 'Wer geht denn mit einem Anker wandern?',
  },
} satisfies LevelWords;
