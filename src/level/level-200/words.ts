/*
 * Holds the prompt, win message and hint of the gravity level in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint names the basket and the need for another way, but not the head as the goal. Keep that
 * restraint in every translation.
 */
export default {
  prompt: {
    zh: '帮他发现万有引力。',
    en: 'Help him discover gravity.',
    tw: '幫他發現萬有引力。',
    ja: '彼に万有引力を発見させて。',
    ko: '그가 만유인력을 발견하게 해 줘.',
    de: 'Hilf ihm, die Schwerkraft zu entdecken.',
  },
  win: {
    zh: '科学进步，从一个包开始。',
    en: 'Science begins with a bump.',
    tw: '科學進步，從一個包開始。',
    ja: '科学の進歩は、たんこぶから。',
    ko: '과학의 발전은 혹 하나에서 시작된다.',
    de: 'Große Wissenschaft beginnt mit einer Beule.',
  },
  hint: {
    zh: '苹果总落在篮子里。它得换条路，落到该落的地方。',
    en: 'The apple always lands in the basket. Show it the way to where it is needed.',
    tw: '蘋果總落在籃子裡。它得換條路，落到該落的地方。',
    ja: 'リンゴはいつもかごの中。必要な場所へ道を作ろう。',
    ko: '사과는 늘 바구니로 떨어져. 꼭 필요한 곳으로 길을 내 줘.',
    de: 'Der Apfel landet immer im Korb. Zeig ihm den Weg dorthin, wo er gebraucht wird.',
  },
} satisfies LevelWords;
