/*
 * Holds the task, the winning line and the hint of the unveiling in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The prompt promises a statue and the winning line explains the man found instead. Neither prompt
 * nor hint should mention him, or the surprise is lost.
 */
export default {
  prompt: {
    zh: '一笔把布擦掉，给雕像揭幕。',
    en: 'Rub it away in one stroke: unveil the statue.',
    tw: '一筆把布擦掉，為雕像揭幕。',
    ja: 'ひと筆で消して、銅像の除幕式だ。',
    ko: '한 번에 지워서 동상을 공개해 줘.',
    de: 'Ein Wisch, ohne abzusetzen: Enthülle das Denkmal.',
  },
  win: {
    zh: '这位是雕刻家。雕像下周才好。',
    en: 'This is the sculptor. The statue needs another week.',
    tw: '這位是雕刻家。雕像下週才好。',
    ja: 'これは彫刻家。像は来週できる。',
    ko: '이분은 조각가. 동상은 다음 주에 나온다.',
    de: 'Das ist der Bildhauer. Das Denkmal braucht noch eine Woche.',
  },
  hint: {
    zh: '手指别抬起来，把布全擦掉。',
    en: "Rub the cloth away, and don't lift your finger.",
    tw: '手指別抬起來，把布全擦掉。',
    ja: '指を離さずに、布を消そう。',
    ko: '손가락을 떼지 말고 천을 지워 봐.',
    de: 'Reib das Tuch weg, ohne abzusetzen.',
  },
} satisfies LevelWords;
