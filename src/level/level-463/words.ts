/*
 * Supplies prompt, win and hint in six languages. The win line gives away what the mud hides, a
 * tailcoat worn all along, so it suits only the penguin picture.
 */
import type { LevelWords } from '../../language/text';

/**
 * LevelWords is satisfied without a poster entry.
 */
export default {
  prompt: {
    zh: '让他体面一点。',
    en: 'Make him presentable.',
    tw: '讓他體面一點。',
    ja: '身だしなみを整えてあげて。',
    ko: '말끔하게 만들어 줘.',
    de: 'Mach ihn salonfähig.',
  },
  win: {
    zh: '燕尾服一直穿着呢。',
    en: 'He came in evening dress.',
    tw: '燕尾服一直穿著呢。',
    ja: '燕尾服なら、ずっと着ていた。',
    ko: '연미복은 처음부터 입고 있었다.',
    de: 'Den Frack trug er die ganze Zeit.',
  },
  hint: {
    zh: '先看看泥巴底下是什么。',
    en: 'See what is under the mud.',
    tw: '先看看泥巴底下是什麼。',
    ja: '泥の下を見てみよう。',
    ko: '진흙 밑에 뭐가 있을까?',
    de: 'Schau nach, was unter dem Schlamm steckt.',
  },
} satisfies LevelWords;
