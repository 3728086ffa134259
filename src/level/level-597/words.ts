/*
 * Supplies the shared task and hint, a win line, and the two texts of a dialog that declares the
 * game lost.
 */
import skyLadderWords from '../../component/sky-ladder/words';
import type { LevelWords } from '../../language/text';

/**
 * The win line contradicts lost, the dialog's title, so the two have to be translated with each
 * other in view.
 */
export default {
  prompt: skyLadderWords.prompt,
  win: {
    zh: '谁说失败了？',
    en: 'Who said it was over?',
    tw: '誰說失敗了？',
    ja: 'だれが「終わり」って言った？',
    ko: '누가 끝났대?',
    de: 'Wer sagt denn, dass es vorbei war?',
  },
  hint: skyLadderWords.hint,
  lost: {
    zh: '游戏失败',
    en: 'Game over',
    tw: '遊戲失敗',
    ja: 'ゲームオーバー',
    ko: '게임 오버',
    de: 'Verloren',
  },
  again: {
    zh: '重来',
    en: 'Try again',
    tw: '重來',
    ja: 'もう一度',
    ko: '다시 하기',
    de: 'Noch einmal',
  },
} satisfies LevelWords;
