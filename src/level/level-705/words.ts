/*
 * Holds what level 705 says in six languages: the task, the line after the win and the hint.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint points at him and not at the gifts, so it has to change if the solution does.
 */
export default {
  prompt: {
    zh: '让他们一起跳舞。',
    en: 'Get these two to dance.',
    tw: '讓他們一起跳舞。',
    ja: '二人を踊らせて。',
    ko: '둘이 춤추게 해 줘.',
    de: 'Bring die beiden zum Tanzen.',
  },
  win: {
    zh: '最难的是走过去。',
    en: 'The hardest step is the first one.',
    tw: '最難的是走過去。',
    ja: 'いちばん難しいのは最初の一歩。',
    ko: '가장 어려운 스텝은 첫걸음.',
    de: 'Der erste Schritt ist der schwerste.',
  },
  hint: {
    zh: '音乐早就响了。他只是不敢过去。',
    en: "There is music already. He's just shy.",
    tw: '音樂早就響了。他只是不敢過去。',
    ja: '音楽はもう流れてる。彼は照れてるだけ。',
    ko: '음악은 벌써 나오고 있어. 쑥스러울 뿐이야.',
    de: 'Musik läuft schon. Er traut sich nur nicht.',
  },
} satisfies LevelWords;
