/*
 * The prompt, the win line and the hint in six languages, which the prefab hands to the level. The
 * hint sends the player to the sky, where the cloud covers the sun.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '救救这艘船。',
    en: 'Save the ship.',
    tw: '救救這艘船。',
    ja: '船を助けて。',
    ko: '배를 구해 줘.',
    de: 'Rette das Schiff.',
  },
  win: {
    zh: '冰山走了，没留下地址。',
    en: 'The iceberg left. No hard feelings, just soft ones.',
    tw: '冰山走了，沒留下地址。',
    ja: '氷山は解散しました。',
    ko: '빙산은 흔적도 없이 떠났다.',
    de: 'Der Eisberg hat sich in aller Freundschaft aufgelöst.',
  },
  hint: {
    zh: '船和冰山都别碰。抬头看看。',
    en: 'Hands off the ship and the ice. Look up.',
    tw: '船和冰山都別碰。抬頭看看。',
    ja: '船も氷もさわらないで。空を見て。',
    ko: '배도 얼음도 건드리지 마. 위를 봐.',
    de: 'Finger weg von Schiff und Eis. Schau nach oben.',
  },
} satisfies LevelWords;
