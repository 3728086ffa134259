/*
 * Holds the level's prompt, win line and hint in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * `satisfies` checks the shape but keeps the exact type, so the compiler still knows which keys
 * are here.
 */
export default {
  prompt: {
    zh: '他的超能力是什么？',
    en: 'What is his superpower?',
    tw: '他的超能力是什麼？',
    ja: '彼のスーパーパワーは？',
    ko: '그의 초능력은?',
    de: 'Was ist seine Superkraft?',
  },
  win: {
    zh: '这不叫超能力，叫钞能力。',
    en: 'Being rich is a superpower, too.',
    tw: '這不叫超能力，叫鈔能力。',
    ja: 'お金持ちも能力のうち。',
    ko: '돈도 능력이지.',
    de: 'Reich sein ist auch eine Superkraft.',
  },
  hint: {
    zh: '一次还不够。',
    en: 'Once is not enough.',
    tw: '一次還不夠。',
    ja: '一回では足りない。',
    ko: '한 번으론 부족해.',
    de: 'Einmal reicht nicht.',
  },
} satisfies LevelWords;
