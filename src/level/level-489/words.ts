/*
 * Holds the level's texts in six languages. The hint warns against the lever, and the win line, at
 * least in English, tells where the luck was hanging: up on the sign.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '想要中大奖。',
    en: 'Hit the jackpot.',
    tw: '想要中大獎。',
    ja: '大当たりを出して。',
    ko: '대박을 터뜨려.',
    de: 'Knack den Jackpot.',
  },
  win: {
    zh: '运气这种事，还是自己动手靠谱。',
    en: 'Why wait for luck? It was up on the sign.',
    tw: '運氣這種事，還是自己動手可靠。',
    ja: '運は待たずに、看板から取る。',
    ko: '행운은 간판에 걸려 있었다.',
    de: 'Das Glück hing die ganze Zeit am Schild.',
  },
  hint: {
    zh: '拉杆从来不站在你这边。',
    en: 'That lever has never been on your side.',
    tw: '拉桿從來不站在你這邊。',
    ja: 'レバーは、あなたの味方じゃない。',
    ko: '저 손잡이는 네 편이 아니야.',
    de: 'Der Hebel war noch nie auf deiner Seite.',
  },
} satisfies LevelWords;
