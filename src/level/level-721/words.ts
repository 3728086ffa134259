/*
 * Holds the texts of the contest in six languages, including the answer that appears on the stage.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint steers away from the prizes, and "you" is the label inside the node that onOKBtn
 * reveals.
 */
export default {
  prompt: {
    zh: '谁更聪明？',
    en: 'Who is smarter?',
    tw: '誰更聰明？',
    ja: 'どちらが賢い？',
    ko: '누가 더 똑똑할까?',
    de: 'Wer ist klüger?',
  },
  win: {
    zh: '这还用问吗？',
    en: 'Was there ever any doubt?',
    tw: '這還用問嗎？',
    ja: '聞くまでもない。',
    ko: '물어볼 필요도 없지.',
    de: 'Gab es da je Zweifel?',
  },
  hint: {
    zh: '奖品谁都不用给。',
    en: 'Neither of them needs a prize.',
    tw: '獎品誰都不用給。',
    ja: 'ごほうびはどちらにもいらない。',
    ko: '상은 아무한테도 안 줘도 돼.',
    de: 'Keiner von beiden braucht einen Preis.',
  },
  you: {
    zh: '是你！',
    en: 'You are!',
    tw: '是你！',
    ja: 'きみだ！',
    ko: '바로 너!',
    de: 'Du!',
  },
} satisfies LevelWords;
