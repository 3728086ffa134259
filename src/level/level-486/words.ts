/*
 * Holds the level's texts in six languages. The hint gives away the solution: boxes do not snore,
 * so somebody behind them does. The win line is the excuse of the one who is found.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '谁在偷懒呢？',
    en: 'Who is taking it easy?',
    tw: '誰在偷懶呢？',
    ja: 'さぼっているのはだれ？',
    ko: '누가 농땡이를 부리지?',
    de: 'Wer drückt sich vor der Arbeit?',
  },
  win: {
    zh: '他在检查纸箱软不软。',
    en: 'He was testing how soft boxes are.',
    tw: '他在檢查紙箱軟不軟。',
    ja: '段ボールの寝心地を検査中。',
    ko: '상자가 푹신한지 검사 중이었대.',
    de: 'Er hat nur geprüft, ob Kartons weich sind.',
  },
  hint: {
    zh: '箱子不会打呼噜。',
    en: "Boxes don't snore.",
    tw: '箱子不會打呼嚕。',
    ja: '箱はいびきをかかない。',
    ko: '상자는 코를 골지 않아.',
    de: 'Kartons schnarchen nicht.',
  },
} satisfies LevelWords;
