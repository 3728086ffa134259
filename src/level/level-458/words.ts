/*
 * Holds the texts of the dragon level in six languages. The fourth entry, raw, is what the prefab
 * writes into the refusal bubble; prompt, win and hint are the same keys as in the other levels.
 * The compiler checks the whole against LevelWords.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '帮帮她。',
    en: 'Help her.',
    tw: '幫幫她。',
    ja: '彼女を助けて。',
    ko: '좀 도와줘.',
    de: 'Hilf ihr.',
  },
  win: {
    zh: '他不是凶，他是饿。',
    en: "He wasn't angry. He was hungry.",
    tw: '他不是兇，他是餓。',
    ja: '怒ってたんじゃない。おなかがすいてた。',
    ko: '화난 게 아니라 배가 고팠다.',
    de: 'Er war nicht böse. Er hatte Hunger.',
  },
  hint: {
    zh: '有火，有剑，就差一样好吃的。',
    en: 'There is a fire. There is a skewer. What is missing?',
    tw: '有火，有劍，就差一樣好吃的。',
    ja: '火はある。串もある。足りないのは？',
    ko: '불도 있고 꼬챙이도 있어. 뭐가 빠졌지?',
    de: 'Feuer ist da, ein Spieß auch. Was fehlt?',
  },
  raw: {
    zh: '生的？才不要！',
    en: 'Raw? No, thanks!',
    tw: '生的？才不要！',
    ja: '生？いらない！',
    ko: '생으로? 싫어!',
    de: 'Roh? Nein danke!',
  },
} satisfies LevelWords;
