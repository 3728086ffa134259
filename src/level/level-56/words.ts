/*
 * Gives the task, the line for a win and the hint in six languages. The hint explains the rule
 * that decides the level: the ghost flies over a fence, so the boy needs a house around him.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: { zh: '快跑！', en: 'Run!', tw: '快跑！', ja: '逃げろ！', ko: '도망쳐!', de: 'Lauf!' },
  win: {
    zh: '幽灵：不给糖，我就哭。',
    en: 'The ghost says: trick or treat. Preferably treat.',
    tw: '幽靈：不給糖，我就哭。',
    ja: 'おばけ「あめをくれないと、泣くよ」',
    ko: '유령: 사탕 안 주면 울 거야.',
    de: 'Der Geist sagt: Süßes oder Saures. Am liebsten Süßes.',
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
