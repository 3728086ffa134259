/*
 * Holds the prompt, the win line and the hint in six languages, checked against `LevelWords`.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint matches the nearest close-up, which is just a nose, and the win line the cat in the
 * group picture.
 */
export default {
  prompt: {
    zh: '拍一张自拍。',
    en: 'Take a selfie.',
    tw: '拍一張自拍。',
    ja: '自撮りをしよう。',
    ko: '셀카를 찍어 봐.',
    de: 'Mach ein Selfie.',
  },
  win: {
    zh: '猫也挤进来了。',
    en: 'Even the cat squeezed in.',
    tw: '貓也擠進來了。',
    ja: '猫もちゃっかり写っている。',
    ko: '고양이까지 끼어들었다.',
    de: 'Sogar die Katze ist mit drauf.',
  },
  hint: {
    zh: '太近了只能拍到鼻子。',
    en: 'Too close, and all you get is a nose.',
    tw: '太近了只能拍到鼻子。',
    ja: '近すぎると、鼻しか写らない。',
    ko: '너무 가까우면 코만 나와.',
    de: 'Zu nah dran, und man sieht nur die Nase.',
  },
} satisfies LevelWords;
