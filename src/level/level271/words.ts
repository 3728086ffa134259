/*
 * Holds the question, the winning line and the hint of the level in six languages. The hint leads
 * to joining two things, which is the condition that the level tests. `satisfies` checks the shape
 * without widening the type of the object.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '哪一个可以吃呢？',
    en: 'Which of these can be eaten?',
    tw: '哪一個可以吃呢？',
    ja: '食べられるのはどれ？',
    ko: '먹을 수 있는 건 뭘까?',
    de: 'Was davon kann man essen?',
  },
  win: {
    zh: '熊掌饼干，熊亲手按的。',
    en: 'Bear paw biscuit, pressed by a real bear.',
    tw: '熊掌餅乾，熊親手按的。',
    ja: 'くまの手クッキー、くまの手づくり。',
    ko: '곰 발바닥 쿠키, 곰이 직접 찍었다.',
    de: 'Bärentatzenkeks, von einem echten Bären gestempelt.',
  },
  hint: {
    zh: '一样不能吃，两样合起来呢？',
    en: 'Not one of them. But two together?',
    tw: '一樣不能吃，兩樣合起來呢？',
    ja: '一つではだめでも、二つ合わせたら？',
    ko: '하나로는 안 되면, 둘을 합치면?',
    de: 'Keins allein. Aber zwei zusammen?',
  },
} satisfies LevelWords;
