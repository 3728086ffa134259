/*
 * Supplies prompt, win and hint in six languages; the hint rules out the decoys, which are red,
 * without naming the rag that solves the level.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '快盖住红圆圈！',
    en: 'Cover the red circle, quick!',
    tw: '快蓋住紅圓圈！',
    ja: '早く赤い丸を隠して！',
    ko: '빨간 동그라미를 얼른 가려!',
    de: 'Deck schnell den roten Kreis zu!',
  },
  win: {
    zh: '牛：刚才我想干什么来着？',
    en: 'The bull has forgotten what he wanted.',
    tw: '牛：剛才我想幹什麼來著？',
    ja: '牛「何しようとしてたんだっけ？」',
    ko: '황소: 내가 뭘 하려고 했더라?',
    de: 'Der Stier weiß nicht mehr, was er wollte.',
  },
  hint: {
    zh: '红的盖红的，还是红的。',
    en: 'Red on red is still red.',
    tw: '紅的蓋紅的，還是紅的。',
    ja: '赤で隠しても、やっぱり赤。',
    ko: '빨간 걸로 가려도 빨간색이야.',
    de: 'Rot auf Rot bleibt rot.',
  },
} satisfies LevelWords;
