/*
 * Holds the prompt, win line and hint for the astronaut level.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint rests on two things in the level: gravity is set to zero, and the rocks start on both
 * sides, above and below him. Change either and the hint misleads.
 */
export default {
  prompt: {
    zh: '拯救宇航员。',
    en: 'Save the astronaut.',
    tw: '拯救太空人。',
    ja: '宇宙飛行士を救え。',
    ko: '우주비행사를 구해 줘.',
    de: 'Rette den Astronauten.',
  },
  win: {
    zh: '地球，我没事，只是有点晕。',
    en: 'Earth, I am fine. Slightly dizzy.',
    tw: '地球，我沒事，只是有點暈。',
    ja: '地球へ。無事です。ちょっと目が回るけど。',
    ko: '지구, 나는 괜찮다. 조금 어지러울 뿐.',
    de: 'Erde, mir geht es gut. Mir ist nur etwas schwindelig.',
  },
  hint: {
    zh: '太空里没有上下，石头从四面八方来。',
    en: 'Space has no up or down. The rocks come from everywhere.',
    tw: '太空裡沒有上下，石頭從四面八方來。',
    ja: '宇宙に上下はない。岩は四方八方から来るよ。',
    ko: '우주엔 위아래가 없어. 돌은 사방에서 날아오지.',
    de: 'Im All gibt es kein Oben und Unten. Die Steine kommen von überall.',
  },
} satisfies LevelWords;
