import type { LevelWords } from '../../language/text';

export default {
  prompt: { zh: '快跑！', en: 'Run!', tw: '快跑！', ja: '逃げろ！', ko: '도망쳐!', de: 'Lauf!' },
  win: {
    zh: '幽灵只是想问：糖果分我一颗？',
    en: 'The ghost only wanted to ask for a sweet.',
    tw: '幽靈只是想問：糖果分我一顆？',
    ja: 'おばけは、あめを一つ欲しかっただけ。',
    ko: '유령은 사탕 하나만 달라던 거였어.',
    de: 'Der Geist wollte nur nach einem Bonbon fragen.',
  },
  hint: {
    zh: '幽灵会飞，矮墙和栅栏拦不住它。盖个小屋吧。',
    en: 'Ghosts fly, a fence will not do. Build him a little house.',
    tw: '幽靈會飛，矮牆和柵欄攔不住牠。蓋個小屋吧。',
    ja: 'おばけは飛ぶから、塀では止まらない。小さな家を建てよう。',
    ko: '유령은 날아다니니 담으론 못 막아. 작은 집을 지어 줘.',
    de: 'Geister fliegen, ein Zaun hilft nicht. Bau ihm ein Häuschen.',
  },
} satisfies LevelWords;
