/*
 * Holds the win line for this level next to the shared prompt and the shared hint kept under
 * `way`.
 */
import dropPaintWords from '../../component/drop-paint/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: dropPaintWords.prompt,
  win: {
    zh: '系统一切正常。',
    en: 'All systems are fine.',
    tw: '系統一切正常。',
    ja: 'システム、異常なし。',
    ko: '시스템 이상 없음.',
    de: 'Alle Systeme arbeiten.',
  },
  hint: dropPaintWords.way,
} satisfies LevelWords;
