/*
 * Holds the question, the line after the win and the hint in six languages; the hint leads from
 * the flower's name to the sun, which has to be moved first.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '哪盆才是真花？',
    en: 'Which flower is real?',
    tw: '哪盆才是真花？',
    ja: '本物の花はどっち？',
    ko: '어느 쪽이 진짜 꽃일까?',
    de: 'Welche Blume ist echt?',
  },
  win: {
    zh: '另一盆从来不用浇水。',
    en: 'The other one never asked for water.',
    tw: '另一盆從來不用澆水。',
    ja: 'もう片方は、水をほしがったことがない。',
    ko: '다른 하나는 물 달라고 한 적이 없다.',
    de: 'Die andere wollte noch nie Wasser.',
  },
  hint: {
    zh: '向日葵为什么叫向日葵？',
    en: 'How did the sunflower get its name?',
    tw: '向日葵為什麼叫向日葵？',
    ja: 'ひまわりは、なぜ「日回り」？',
    ko: '해바라기는 왜 해바라기일까?',
    de: 'Woher hat die Sonnenblume ihren Namen?',
  },
} satisfies LevelWords;
