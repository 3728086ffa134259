/*
 * Holds this level's texts in six languages: the prompt, the win line, the hint and the cry of the
 * bearer of the real beard.
 */
import type { LevelWords } from '../../language/text';

/**
 * Because satisfies checks the shape without widening it, the prefab can read words.ouch.zh as a
 * known key.
 */
export default {
  prompt: {
    zh: '谁的胡子是假的？',
    en: 'Whose beard is a fake?',
    tw: '誰的鬍子是假的？',
    ja: 'ひげがニセモノなのはだれ？',
    ko: '누구의 수염이 가짜일까?',
    de: 'Wessen Bart ist nicht echt?',
  },
  win: {
    zh: '真胡子会疼，假胡子会掉。',
    en: 'A real beard hurts. A fake one falls.',
    tw: '真鬍子會疼，假鬍子會掉。',
    ja: '本物は痛い。ニセモノは落ちる。',
    ko: '진짜는 아프고, 가짜는 떨어진다.',
    de: 'Ein echter Bart tut weh. Ein falscher fällt ab.',
  },
  hint: {
    zh: '用力拉一拉就知道。',
    en: 'Give them a good tug.',
    tw: '用力拉一拉就知道。',
    ja: '思いきり引っぱればわかる。',
    ko: '힘껏 당겨 보면 알아.',
    de: 'Zieh mal kräftig daran.',
  },
  ouch: {
    zh: '哎哟！',
    en: 'Ouch!',
    tw: '哎喲！',
    ja: 'いたっ！',
    ko: '아야!',
    de: 'Aua!',
  },
} satisfies LevelWords;
