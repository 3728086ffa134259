/*
 * Holds the prompt, win message and hint of the stage level in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint tells of two directions, above and side, which match the lamp and the sandbag; change
 * it if either moves.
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
    zh: '演出继续，高音也没破。',
    en: 'The show goes on. He even hit the high note.',
    tw: '演出繼續，高音也沒破。',
    ja: 'ショーは続く。高音もばっちり。',
    ko: '공연은 계속된다. 고음도 완벽했어.',
    de: 'Die Show geht weiter. Sogar der hohe Ton saß.',
  },
  hint: {
    zh: '一个从上面来，一个从旁边来。',
    en: 'One comes from above, the other from the side.',
    tw: '一個從上面來，一個從旁邊來。',
    ja: 'ひとつは上から、もうひとつは横から。',
    ko: '하나는 위에서, 하나는 옆에서 와.',
    de: 'Eins kommt von oben, eins von der Seite.',
  },
} satisfies LevelWords;
