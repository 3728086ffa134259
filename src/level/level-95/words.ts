/*
 * Holds the prompt, the winning line and the hint in six languages, checked against LevelWords.
 * The hint points at the mane, which is what has to be rubbed off, without naming the scissors as
 * the tool.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '怎样让她觉得难堪？',
    en: 'How can you embarrass her?',
    tw: '怎樣讓她覺得難堪？',
    ja: 'どうすれば、はずかしがる？',
    ko: '어떻게 하면 부끄러워할까?',
    de: 'Was wäre ihr richtig peinlich?',
  },
  win: {
    zh: '草原女王，原来是只家猫。',
    en: 'The queen of the savannah is a house cat.',
    tw: '草原女王，原來是隻家貓。',
    ja: 'サバンナの女王は、ただの飼い猫だった。',
    ko: '초원의 여왕은 사실 집고양이였다.',
    de: 'Die Königin der Savanne ist eine Hauskatze.',
  },
  hint: {
    zh: '母狮子哪来的鬃毛？',
    en: 'Lionesses have no mane. So what is that?',
    tw: '母獅子哪來的鬃毛？',
    ja: 'メスのライオンに、たてがみなんてあった？',
    ko: '암사자에게 갈기가 있었나?',
    de: 'Löwinnen haben keine Mähne. Und was ist das?',
  },
} satisfies LevelWords;
