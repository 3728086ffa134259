import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '找出香蕉在哪！',
    en: 'Find the banana!',
    tw: '找出香蕉在哪！',
    ja: 'バナナはどこだ！',
    ko: '바나나를 찾아라!',
    de: 'Finde die Banane!',
  },
  win: {
    zh: '猴子：我只是在帮它保暖。',
    en: 'The monkey was only keeping it warm.',
    tw: '猴子：我只是在幫它保暖。',
    ja: 'サル「温めてあげてただけ」',
    ko: '원숭이: 따뜻하게 품어 준 것뿐이야.',
    de: 'Der Affe wollte sie nur warm halten.',
  },
  hint: {
    zh: '弯弯的不一定是香蕉。谁最爱吃香蕉？',
    en: "Bent doesn't mean banana. Who loves them most?",
    tw: '彎彎的不一定是香蕉。誰最愛吃香蕉？',
    ja: '曲がっていてもバナナとは限らない。一番好きなのは誰？',
    ko: '휘었다고 다 바나나는 아니야. 누가 제일 좋아할까?',
    de: 'Nicht alles Krumme ist eine Banane. Wer mag sie am liebsten?',
  },
} satisfies LevelWords;
