/*
 * Holds the texts of the mosquito level in six languages. Besides prompt, win and hint there are
 * two lines for speech bubbles, vegan and denial, which the prefab reads by name.
 */
import type { LevelWords } from '../../language/text';

/**
 * The win line names the flower, so it has to change together with the mosquito that carries the
 * red belly in the prefab.
 */
export default {
  prompt: {
    zh: '哪只蚊子吸血？',
    en: 'Which mosquito bites?',
    tw: '哪隻蚊子吸血？',
    ja: '血を吸う蚊はどれ？',
    ko: '피를 빠는 모기는 누구?',
    de: 'Welche Mücke sticht?',
  },
  win: {
    zh: '戴花的那位。感谢您的捐献。',
    en: 'The one with the flower. Thank you for your donation.',
    tw: '戴花的那位。感謝您的捐獻。',
    ja: 'お花の子でした。献血ありがとうございます。',
    ko: '꽃을 단 모기였다. 헌혈 감사합니다.',
    de: 'Die mit der Blume. Danke für Ihre Spende.',
  },
  hint: {
    zh: '要知道谁馋，就得拿出点吃的，还得有耐心。',
    en: 'Offer them something, and be patient.',
    tw: '要知道誰饞，就得拿出點吃的，還得有耐心。',
    ja: 'ごちそうを差し出して、じっと待とう。',
    ko: '먹을 걸 내밀고 참을성 있게 기다려.',
    de: 'Biete ihnen etwas an, und hab Geduld.',
  },
  vegan: {
    zh: '我吃素！',
    en: "I'm vegan!",
    tw: '我吃素！',
    ja: '菜食です！',
    ko: '난 채식해!',
    de: 'Nur Gemüse!',
  },
  denial: {
    zh: '拿出证据来！',
    en: 'Prove it!',
    tw: '拿出證據來！',
    ja: '証拠は？',
    ko: '증거 있어?',
    de: 'Beweise es!',
  },
} satisfies LevelWords;
