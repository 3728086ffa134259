/*
 * Supplies the texts of the victim and cause puzzle. The three sounds of the win line follow the
 * column order balloon, snowman, candle, so reordering columns upsets them.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '谁怕什么？最后剩下什么？',
    en: 'Who fears what, and what is left in the end?',
    tw: '誰怕什麼？最後剩下什麼？',
    ja: '何がこわい？最後に残るのは？',
    ko: '누가 뭘 무서워할까? 끝에 남는 건?',
    de: 'Wer fürchtet was, und was bleibt übrig?',
  },
  win: {
    zh: '砰，滴答，呼。',
    en: 'Bang. Drip. Puff.',
    tw: '砰，滴答，呼。',
    ja: 'パン。ぽたり。ふっ。',
    ko: '펑. 똑. 훅.',
    de: 'Peng. Tropf. Puff.',
  },
  hint: lineMatchingWords.rows,
} satisfies LevelWords;
