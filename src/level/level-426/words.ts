import type { LevelWords } from '../../language/text';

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
    zh: '他们只是想练习跳舞，别告诉别人。',
    en: 'They only wanted to practise dancing. Badly.',
    tw: '他們只是想練習跳舞，別告訴別人。',
    ja: 'こっそりダンスの練習がしたかっただけ。',
    ko: '몰래 춤 연습을 하고 싶었을 뿐이다.',
    de: 'Sie wollten nur tanzen üben. Es ist auch nötig.',
  },
  hint: {
    zh: '猫赶不走，可是窗户有帘子。',
    en: "The cats won't leave. But the window has a blind.",
    tw: '貓趕不走，可是窗戶有簾子。',
    ja: '猫は動かない。でも窓には布がある。',
    ko: '고양이는 안 간다. 하지만 창에는 가리개가 있다.',
    de: 'Die Katzen bleiben. Aber das Fenster hat ein Rollo.',
  },
} satisfies LevelWords;
