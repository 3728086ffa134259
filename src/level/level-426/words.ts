/*
 * Holds the question, the line after the win and the hint in six languages. The hint says that the
 * cats won't go, because shooing them only turns them away for a moment.
 */
import type { LevelWords } from '../../language/text';

/**
 * The win text explains the shadows seen on the closed blind.
 */
export default {
  prompt: {
    zh: '给他们一点隐私。',
    en: 'Give them some privacy.',
    tw: '給他們一點隱私。',
    ja: 'ふたりをそっとしておいて。',
    ko: '둘만의 시간을 줘.',
    de: 'Gönn ihnen etwas Privatsphäre.',
  },
  win: {
    zh: '他们在练跳舞，踩了十一次脚。',
    en: 'Dance practice. Eleven flat toes so far.',
    tw: '他們在練跳舞，踩了十一次腳。',
    ja: 'ダンスの練習中。足を踏むこと十一回。',
    ko: '춤 연습 중. 발을 밟은 횟수, 열한 번.',
    de: 'Tanzstunde. Bisher elf platte Zehen.',
  },
  hint: {
    zh: '猫赶不走，可是窗户有帘子。',
    en: "The cats won't leave. But the window has a blind.",
    tw: '貓趕不走，可是窗戶有簾子。',
    ja: '猫は動かない。でも窓には目かくしがある。',
    ko: '고양이는 안 가. 하지만 창에는 가리개가 있지.',
    de: 'Die Katzen bleiben. Aber das Fenster hat ein Rollo.',
  },
} satisfies LevelWords;
