/*
 * Prompt, win line and hint in six languages. The hint's "bring it down" is meant literally, as a
 * downward swipe on the price, so a translation needs a verb that works both ways.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '太贵了。',
    en: 'Too expensive!',
    tw: '太貴了。',
    ja: '高すぎる。',
    ko: '너무 비싸.',
    de: 'Viel zu teuer!',
  },
  win: {
    zh: '手指一划，自己打折。',
    en: 'Now that is what I call haggling.',
    tw: '手指一劃，自己打折。',
    ja: '指一本で大幅値下げ。',
    ko: '손가락 하나로 대박 할인.',
    de: 'So wird gehandelt.',
  },
  hint: {
    zh: '价格太高，就把它降下来。',
    en: 'If a price is too high, bring it down.',
    tw: '價格太高，就把它降下來。',
    ja: '高いなら、下げればいい。',
    ko: '가격이 높으면 내리면 돼.',
    de: 'Ist der Preis zu hoch, muss er runter.',
  },
} satisfies LevelWords;
