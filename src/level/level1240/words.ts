/*
 * Texts of the teacher puzzle in six languages, with her sentence as an extra entry.
 */
import type { LevelWords } from '../../language/text';

/**
 * The sentence is both scenery and answer: the prefab puts it in the bubble to be tapped. Its key
 * goes beyond LevelWords, hence the added Record type.
 */
export default {
  prompt: {
    zh: '老师最喜欢用什么教育人？',
    en: 'What does this teacher use most of all?',
    tw: '老師最喜歡用什麼教育人？',
    ja: '先生がいちばんよく使うものは？',
    ko: '선생님이 제일 즐겨 쓰는 건?',
    de: 'Womit erzieht die Lehrerin am liebsten?',
  },
  win: {
    zh: '每个学校都有这句话。',
    en: 'Every school has this sentence.',
    tw: '每個學校都有這句話。',
    ja: 'どの学校にも、このせりふがある。',
    ko: '어느 학교에나 있는 그 말.',
    de: 'Diesen Satz gibt es an jeder Schule.',
  },
  hint: {
    zh: '不用手拿的。',
    en: 'She needs no hands for it.',
    tw: '不用手拿的。',
    ja: '手で持たないもの。',
    ko: '손에 드는 게 아니야.',
    de: 'Dafür braucht sie keine Hände.',
  },
  sentence: {
    zh: '整个走廊就咱班声音最大！',
    en: 'You are the loudest class in the whole building!',
    tw: '整個走廊就我們班聲音最大！',
    ja: '廊下でいちばんうるさいのは、うちのクラス！',
    ko: '복도에서 우리 반이 제일 시끄러워!',
    de: 'Ihr seid die lauteste Klasse im ganzen Haus!',
  },
} satisfies LevelWords & Record<string, unknown>;
