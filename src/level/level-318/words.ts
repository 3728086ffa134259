/*
 * Holds the texts of the shadow level in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint names what tells these outlines apart: tails for fox and kangaroo, necks for sauropod
 * and llama. Other animals would need another hint.
 */
export default {
  prompt: {
    zh: '这是谁的影子？',
    en: 'Whose shadow is that?',
    tw: '這是誰的影子？',
    ja: 'これはだれの影？',
    ko: '이건 누구 그림자일까?',
    de: 'Wessen Schatten ist das?',
  },
  win: {
    zh: '灯一开，大家都不怕了。',
    en: 'Lights on, and nobody is scared any more.',
    tw: '燈一開，大家都不怕了。',
    ja: '明かりをつければ、もうこわくない。',
    ko: '불을 켜니 아무도 안 무서워.',
    de: 'Licht an, und keiner fürchtet sich mehr.',
  },
  hint: {
    zh: '看看尾巴和脖子。',
    en: 'Look at tails and necks.',
    tw: '看看尾巴和脖子。',
    ja: 'しっぽと首を見て。',
    ko: '꼬리와 목을 봐.',
    de: 'Achte auf Schwänze und Hälse.',
  },
} satisfies LevelWords;
