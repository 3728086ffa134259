/*
 * Holds the question, the winning line and the hint of the bedroom level in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint asks for all of it because the level accepts only a full cover of the measured spot.
 */
export default {
  prompt: {
    zh: '让他睡个好觉。',
    en: 'Let him sleep well.',
    tw: '讓他睡個好覺。',
    ja: '彼をぐっすり眠らせて。',
    ko: '그가 푹 자게 해 줘.',
    de: 'Lass ihn gut schlafen.',
  },
  win: {
    zh: '艺术，有时候就是用来堵洞的。',
    en: 'Some art is there to fill a hole.',
    tw: '藝術，有時候就是用來堵洞的。',
    ja: '芸術は、穴をふさぐこともある。',
    ko: '예술은 때로 구멍을 막는다.',
    de: 'Manche Kunst stopft ein Loch.',
  },
  hint: {
    zh: '风从墙上来，得盖严实。',
    en: 'The wind comes through the wall. Cover all of it.',
    tw: '風從牆上來，得蓋嚴實。',
    ja: '風は壁から。すっかりふさごう。',
    ko: '바람은 벽에서 와. 꼭 맞게 덮어.',
    de: 'Der Wind kommt durch die Wand. Deck alles ab.',
  },
} satisfies LevelWords;
