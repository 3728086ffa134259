/*
 * Gives the task, the line for a win and the hint in six languages, and also the two barks that
 * the scene puts in the dogs' speech bubbles. Prompt and hint stay vague about what to do; the
 * line for the win says that the gate was the cause.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '让它们别吵了。',
    en: 'Make them stop barking.',
    tw: '讓牠們別吵了。',
    ja: 'ケンカをやめさせよう。',
    ko: '그만 싸우게 해 줘.',
    de: 'Bring sie zum Schweigen.',
  },
  win: {
    zh: '门一开，谁也不凶了。',
    en: 'They were only that brave because of the gate.',
    tw: '門一開，誰也不兇了。',
    ja: '強気だったのは、門があったから。',
    ko: '문이 있을 때만 용감했다.',
    de: 'So mutig waren sie nur, solange das Tor zu war.',
  },
  hint: {
    zh: '隔着门，当然谁都不怕谁。',
    en: 'It is easy to be fierce behind a gate.',
    tw: '隔著門，當然誰都不怕誰。',
    ja: '門ごしなら、だれだって強気になれる。',
    ko: '문이 막아 주면 누구나 사나워져.',
    de: 'Hinter einem Tor ist jeder tapfer.',
  },
  woof: { zh: '汪汪！', en: 'Woof!', tw: '汪汪！', ja: 'ワンワン！', ko: '멍멍!', de: 'Wuff!' },
  wow: { zh: '汪！汪！', en: 'Arf! Arf!', tw: '汪！汪！', ja: 'ガウガウ！', ko: '왈왈!', de: 'Wau! Wau!' },
} satisfies LevelWords;
