/*
 * Holds what level 80 says, with each text in the same six languages. The win text and the hint
 * lean on the same clues: the mole on the boy's face and the mittens on his hands.
 */
import type { LevelWords } from '../../language/text';

/**
 * The satisfies check tests the shape but keeps the exact keys, so dinner and home can be read by
 * name beside the prompt, the win text and the hint.
 */
export default {
  prompt: {
    zh: '谁是他爹？',
    en: 'Who is his dad?',
    tw: '誰是他爹？',
    ja: 'お父さんはだれ？',
    ko: '아빠는 누구일까?',
    de: 'Wer ist sein Papa?',
  },
  win: {
    zh: '痣会遗传，手套不会，但刚好一双。',
    en: 'Moles run in the family. Mittens come in pairs.',
    tw: '痣會遺傳，手套不會，但剛好一雙。',
    ja: 'ほくろは遺伝。手袋は二つで一組。',
    ko: '점은 유전이고, 장갑은 원래 한 켤레다.',
    de: 'Muttermale vererbt man. Handschuhe teilt man sich.',
  },
  hint: {
    zh: '仔细看看这孩子：头发、脸、手。',
    en: 'Look the boy over: hair, face, hands.',
    tw: '仔細看看這孩子：頭髮、臉、手。',
    ja: '男の子の髪、顔、手をよく見て。',
    ko: '아이의 머리, 얼굴, 손을 잘 봐.',
    de: 'Sieh dir den Jungen an: Haare, Gesicht, Hände.',
  },
  dinner: {
    zh: '你妈叫吃饭了。',
    en: "Mum says dinner's ready.",
    tw: '你媽叫吃飯了。',
    ja: 'ママがごはんだって。',
    ko: '엄마가 밥 먹으래.',
    de: 'Mama ruft zum Essen.',
  },
  home: {
    zh: '儿子，该回家了。',
    en: 'Time to go home, son.',
    tw: '兒子，該回家了。',
    ja: '息子よ、帰るぞ。',
    ko: '아들아, 집에 가자.',
    de: 'Komm heim, mein Sohn.',
  },
} satisfies LevelWords;
