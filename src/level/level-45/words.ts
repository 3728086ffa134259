/*
 * Holds what level 45 says in six languages: the plea, the line after a win and the hint.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint gives both halves of the solution: a pair gets round a short line, and the mushrooms
 * can carry a long one.
 */
export default {
  prompt: {
    zh: '救救他！',
    en: 'Save him!',
    tw: '救救他！',
    ja: '彼を助けて！',
    ko: '어서 구해 줘!',
    de: 'Rette ihn!',
  },
  win: {
    zh: '他的房子保住了，还多了个水果店。',
    en: 'His house is safe, and now it has a fruit shop.',
    tw: '他的房子保住了，還多了間水果店。',
    ja: '家は無事。しかも果物屋つき。',
    ko: '집도 무사하고, 과일 가게까지 생겼네.',
    de: 'Sein Haus steht noch. Jetzt sogar mit Obstladen.',
  },
  hint: {
    zh: '樱桃是一对，会绕过短的线。蘑菇很结实哦。',
    en: 'Cherries come in pairs and reach round short lines. The mushrooms are sturdy.',
    tw: '櫻桃是一對，會繞過短的線。蘑菇很結實喔。',
    ja: 'さくらんぼは二つでひと組。短い線だと回りこむ。キノコは丈夫だよ。',
    ko: '체리는 한 쌍이라 짧은 선은 돌아서 넘어와. 버섯은 튼튼하지.',
    de: 'Kirschen kommen zu zweit und reichen um kurze Linien herum. Die Pilze sind stabil.',
  },
} satisfies LevelWords;
