/*
 * Holds the texts of the shower level in six languages, the sign on the shower among them.
 */
import type { LevelWords } from '../../language/text';

/**
 * The prefab builds the note's label from broken.zh, under the name of that same key.
 */
export default {
  prompt: {
    zh: '帮帮他。',
    en: 'Help him.',
    tw: '幫幫他。',
    ja: '彼を助けて。',
    ko: '이 아이를 도와줘.',
    de: 'Hilf ihm.',
  },
  win: {
    zh: '洗一次澡，两颗花生。',
    en: 'One shower: two peanuts.',
    tw: '洗一次澡，兩顆花生。',
    ja: 'シャワー一回、ピーナッツ二個。',
    ko: '샤워 한 번에 땅콩 두 알.',
    de: 'Einmal duschen: zwei Erdnüsse.',
  },
  hint: {
    zh: '墙上挂着的，真的是水管吗？',
    en: 'Is that really a hose on the wall?',
    tw: '牆上掛著的，真的是水管嗎？',
    ja: '壁にかかっているのは、本当にホース？',
    ko: '담에 걸린 저거, 정말 호스일까?',
    de: 'Ist das wirklich ein Schlauch an der Mauer?',
  },
  broken: { zh: '坏了', en: 'Out of order', tw: '壞了', ja: '故障中', ko: '고장', de: 'Defekt' },
} satisfies LevelWords;
