/*
 * Holds what level 450 says in six languages: the task, the line after a win and the hint.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint rules out tapping the dove: without a finger that moves, the rainbow grows no longer.
 */
export default {
  prompt: {
    zh: '拉出一条彩虹。',
    en: 'Pull out a rainbow.',
    tw: '拉出一條彩虹。',
    ja: '虹を引っぱり出して。',
    ko: '무지개를 끌어내 봐.',
    de: 'Zieh einen Regenbogen hervor.',
  },
  win: {
    zh: '云：早说嘛，我一直拿着呢。',
    en: 'The cloud had been sitting on it all along.',
    tw: '雲：早說嘛，我一直拿著呢。',
    ja: '雲が、ずっとしまい込んでいた。',
    ko: '구름이 내내 깔고 앉아 있었다.',
    de: 'Die Wolke hatte die ganze Zeit draufgesessen.',
  },
  hint: {
    zh: '小鸟一个人拉不动。',
    en: "It's too heavy for one little bird.",
    tw: '小鳥一個人拉不動。',
    ja: '小鳥だけでは力が足りない。',
    ko: '작은 새 혼자서는 힘들어.',
    de: 'Für einen kleinen Vogel allein ist er zu schwer.',
  },
} satisfies LevelWords;
