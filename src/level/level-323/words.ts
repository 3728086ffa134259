/*
 * Supplies the texts of the rock, paper, scissors puzzle. The prompt has to state the direction,
 * top to bottom, because the same pictures read upward would show who loses.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '谁赢谁？从上往下。',
    en: 'Who beats whom, from top to bottom?',
    tw: '誰贏誰？從上往下。',
    ja: 'だれがだれに勝つ？上から下へ。',
    ko: '누가 누굴 이길까? 위에서 아래로.',
    de: 'Wer schlägt wen, von oben nach unten?',
  },
  win: {
    zh: '转了一圈，谁也没赢。',
    en: 'Round and round, and nobody has won.',
    tw: '轉了一圈，誰也沒贏。',
    ja: 'ぐるっと回って、勝者なし。',
    ko: '한 바퀴 돌았는데 이긴 사람이 없네.',
    de: 'Einmal im Kreis, und keiner hat gewonnen.',
  },
  hint: lineMatchingWords.rows,
} satisfies LevelWords;
