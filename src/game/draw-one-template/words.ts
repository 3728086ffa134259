/*
 * Holds what the one-line drawing template says as its task, on a win and as a hint, in six
 * languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The compiler checks the shape here, yet keeps the exact type.
 */
export default {
  prompt: {
    zh: '一笔画完。',
    en: 'Draw it in one line.',
    tw: '一筆畫完。',
    ja: '一筆で描こう。',
    ko: '한 번에 그려 봐.',
    de: 'Zeichne es in einem Zug.',
  },
  win: {
    zh: '一笔到底！',
    en: 'One line!',
    tw: '一筆到底！',
    ja: '一筆書き！',
    ko: '한붓그리기!',
    de: 'In einem Zug!',
  },
  hint: {
    zh: '这里还没有格子。',
    en: 'There are no squares yet.',
    tw: '這裡還沒有格子。',
    ja: 'まだマスがない。',
    ko: '아직 칸이 없어.',
    de: 'Noch gibt es keine Felder.',
  },
} satisfies LevelWords;
