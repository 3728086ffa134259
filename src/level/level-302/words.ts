/*
 * Holds the texts of the doctor level in six languages, with the hint describing the complaints
 * and leaving the remedies unnamed.
 */
import type { LevelWords } from '../../language/text';

/**
 * With satisfies, the compiler checks the object against LevelWords yet keeps its own narrower
 * type.
 */
export default {
  prompt: {
    zh: '医生，用哪个？',
    en: 'Doctor, what do we need?',
    tw: '醫生，用哪個？',
    ja: '先生、どれを使う？',
    ko: '선생님, 뭐가 필요해요?',
    de: 'Frau Doktor, was brauchen wir?',
  },
  win: {
    zh: '下一位！',
    en: 'Next, please!',
    tw: '下一位！',
    ja: '次の方どうぞ！',
    ko: '다음 분!',
    de: 'Der Nächste, bitte!',
  },
  hint: {
    zh: '看不见的，看不清的，发烫的，破了的。',
    en: 'One is inside, one sees badly, one is hot, one drips.',
    tw: '看不見的，看不清的，發燙的，破了的。',
    ja: '中にある、よく見えない、熱い、ぽたぽた。',
    ko: '안에 있고, 흐릿하고, 뜨겁고, 똑똑 떨어져.',
    de: 'Eins liegt innen, eins sieht schlecht, eins glüht, eins tropft.',
  },
} satisfies LevelWords;
