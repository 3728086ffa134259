/*
 * Supplies the level's texts in six languages; the prompt is the klotski component's, so a change
 * there shows here too.
 */
import klotskiWords from '../../component/klotski/words';
import type { LevelWords } from '../../language/text';

/**
 * `satisfies` makes the compiler reject texts that don't fit `LevelWords`.
 */
export default {
  prompt: klotskiWords.prompt,
  win: {
    zh: '橡皮擦不掉母子情。',
    en: 'Some bonds no eraser can rub out.',
    tw: '橡皮擦不掉母子情。',
    ja: '消しゴムでも消せない親子の絆。',
    ko: '지우개로도 못 지우는 모자의 정.',
    de: 'Mutterliebe lässt sich nicht ausradieren.',
  },
  hint: {
    zh: '先看出口前挡着谁，再看谁挡着它。',
    en: 'See what blocks the exit. Then see what blocks that.',
    tw: '先看出口前擋著誰，再看誰擋著它。',
    ja: '出口をふさぐのはだれ？そのだれかをふさぐのは？',
    ko: '출구를 막은 것부터. 그다음엔 그걸 막은 것을.',
    de: 'Was versperrt den Ausgang? Und was versperrt es?',
  },
} satisfies LevelWords;
