/*
 * Holds the level's question, its line on winning and its hint in six languages, keyed by language
 * code; `satisfies` has the compiler check the shape against LevelWords while the object keeps its
 * own exact type.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '男朋友送的套娃里，藏着什么？',
    en: 'What did he hide in the nesting dolls?',
    tw: '男朋友送的俄羅斯娃娃裡，藏著什麼？',
    ja: '彼がくれたマトリョーシカ、中身は何？',
    ko: '남자 친구가 준 인형 속엔 뭐가 있을까?',
    de: 'Was hat er in der Matrjoschka versteckt?',
  },
  win: {
    zh: '戒指不大，包装倒是三层。',
    en: 'A small ring. A lot of packaging.',
    tw: '戒指不大，包裝倒是三層。',
    ja: '指輪は小さく、包装は三重。',
    ko: '반지는 작고, 포장은 세 겹.',
    de: 'Kleiner Ring, viel Verpackung.',
  },
  hint: {
    zh: '一根手指打不开。试试两根，一上一下。',
    en: 'Two fingers: one goes up, one goes down.',
    tw: '一根手指打不開。試試兩根，一上一下。',
    ja: '指1本では開かない。2本で上と下へ。',
    ko: '손가락 하나로는 안 열려. 두 개로 위아래로 벌려 봐.',
    de: 'Zwei Finger: einer nach oben, einer nach unten.',
  },
} satisfies LevelWords;
