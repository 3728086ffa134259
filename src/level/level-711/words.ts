/*
 * Holds the question, the line after the win and the hint, each in six languages. The hint names
 * the ship's tilt, which is the gesture Level_711 waits for.
 */
import type { LevelWords } from '../../language/text';

/**
 * There is no spoken line here, so the prefab passes the texts on without picking one out.
 */
export default {
  prompt: {
    zh: '让他们俩都高兴。',
    en: 'Make both of them happy.',
    tw: '讓他們倆都高興。',
    ja: 'ふたりとも笑顔にして。',
    ko: '둘 다 기쁘게 해 줘.',
    de: 'Mach beide glücklich.',
  },
  win: {
    zh: '他说是船的错。她说谢谢船。',
    en: 'He blames the ship. She thanks it.',
    tw: '他說是船的錯。她說謝謝船。',
    ja: '彼「船のせいで…」彼女「船、ありがとう」',
    ko: '그는 배 탓이라 하고, 그녀는 배가 고맙다.',
    de: 'Er gibt dem Schiff die Schuld. Sie dankt ihm.',
  },
  hint: {
    zh: '他不敢走过去。船要是歪一点……',
    en: 'He is too shy to walk. If only the ship tilted.',
    tw: '他不敢走過去。船要是歪一點……',
    ja: 'はずかしくて動けない。船が傾けば…',
    ko: '부끄러워서 못 가. 배가 기울면…',
    de: 'Er traut sich nicht. Wenn das Schiff nur etwas kippen würde.',
  },
} satisfies LevelWords;
