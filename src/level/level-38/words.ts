/*
 * Holds the texts of this level by language. The prompt is the one that the consultation levels
 * share; the win line and the hint are its own.
 */
import consultationWords from '../../component/consultation/words';
import type { LevelWords } from '../../language/text';

/**
 * The hint speaks of gears because the plan shows four, and the one at the right knee is
 * toothless.
 */
export default {
  prompt: consultationWords.prompt,
  win: {
    zh: '发动机很好，就是爱吃瓜子。',
    en: 'A bad knee. The motor is fine, and likes sunflower seeds.',
    tw: '引擎很好，就是愛吃瓜子。',
    ja: 'ひざが故障。エンジンは元気で、ひまわりの種が好き。',
    ko: '무릎이 고장. 엔진은 멀쩡하고 해바라기씨를 좋아한다.',
    de: 'Das Knie. Der Motor ist gesund und mag Sonnenblumenkerne.',
  },
  hint: {
    zh: '每个齿轮都看看，有一个缺了牙。',
    en: 'Look at every gear. One has lost its teeth.',
    tw: '每個齒輪都看看，有一個缺了牙。',
    ja: '歯車を全部見てみよう。歯が欠けたのが一つある。',
    ko: '톱니바퀴를 다 살펴봐. 하나는 이가 빠졌어.',
    de: 'Sieh dir alle Zahnräder an. Eines hat keine Zähne mehr.',
  },
} satisfies LevelWords;
