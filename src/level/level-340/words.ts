/*
 * Supplies the texts for 草. The win line speaks of grass as the first to notice spring and leaves
 * the three parts unexplained.
 */
import characterComposerWords from '../../component/character-composer/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: characterComposerWords.prompt,
  win: {
    zh: '草最早知道春天。',
    en: 'It means grass: the first to know of spring.',
    tw: '草最早知道春天。',
    ja: '春をいちばん早く知る「草」。',
    ko: '봄을 가장 먼저 아는 풀.',
    de: 'Es bedeutet „Gras“: Es weiß als Erstes vom Frühling.',
  },
  hint: characterComposerWords.hint,
} satisfies LevelWords;
