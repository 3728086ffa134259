/*
 * Holds the window level's prompt, win line and hint in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint names both the tool and the to-and-fro motion, since one pass isn't the solution.
 */
export default {
  prompt: {
    zh: '擦干净玻璃。',
    en: 'Clean the window.',
    tw: '擦乾淨玻璃。',
    ja: '窓をきれいにして。',
    ko: '유리창을 닦아 줘.',
    de: 'Putz das Fenster.',
  },
  win: {
    zh: '原来一直有观众。',
    en: 'You had an audience.',
    tw: '原來一直有觀眾。',
    ja: 'ずっと見られていた。',
    ko: '내내 관객이 있었네.',
    de: 'Du hattest Publikum.',
  },
  hint: {
    zh: '用刮水器来回擦。',
    en: 'Take the squeegee, to and fro.',
    tw: '用刮水器來回擦。',
    ja: 'ワイパーで、行ったり来たり。',
    ko: '와이퍼로 이리저리 밀어 봐.',
    de: 'Nimm den Abzieher, immer hin und her.',
  },
} satisfies LevelWords;
