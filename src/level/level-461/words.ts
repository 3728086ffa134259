import type { LevelWords } from '../../language/text';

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
    zh: '下一位！',
    en: 'Next, please!',
    tw: '下一位！',
    ja: '次の方どうぞ！',
    ko: '다음 분!',
    de: 'Der Nächste, bitte!',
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
