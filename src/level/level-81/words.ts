/*
 * Holds what level 81 says in six languages: the question, the hint, the closing line and what the
 * two swimmers call out. The hint sends the player to the depth of the water and to the rings,
 * which are the two clues.
 */
import type { LevelWords } from '../../language/text';

/**
 * The scene reads hates and me by name for its speech bubbles; satisfies checks the shape without
 * losing these keys.
 */
export default {
  prompt: {
    zh: '该救谁？',
    en: 'Who needs saving?',
    tw: '該救誰？',
    ja: '助けるべきはだれ？',
    ko: '누구를 구해야 할까?',
    de: 'Wer braucht Hilfe?',
  },
  win: {
    zh: '喊得最响的，站着呢。',
    en: 'The loudest one has sand between his toes.',
    tw: '喊得最響的，站著呢。',
    ja: 'いちばんさわいでいた子は、足がついていた。',
    ko: '제일 크게 소리치던 애는 서 있었다.',
    de: 'Wer am lautesten schrie, konnte stehen.',
  },
  hint: {
    zh: '别光听喊，看看水下和泳圈。',
    en: "Don't just listen. Look under water, and at the rings.",
    tw: '別光聽喊，看看水下和泳圈。',
    ja: '声ではなく、水の中と浮き輪を見て。',
    ko: '소리만 듣지 말고 물속과 튜브를 봐.',
    de: 'Hör nicht nur hin. Schau unter Wasser und auf die Ringe.',
  },
  hates: {
    zh: '我讨厌游泳。',
    en: 'I hate swimming.',
    tw: '我討厭游泳。',
    ja: '泳ぐのは苦手…',
    ko: '난 수영이 싫어.',
    de: 'Ich hasse Schwimmen.',
  },
  me: {
    zh: '先救我！',
    en: 'Save me first!',
    tw: '先救我！',
    ja: '先に助けて！',
    ko: '나부터 구해 줘!',
    de: 'Rette mich zuerst!',
  },
} satisfies LevelWords;
