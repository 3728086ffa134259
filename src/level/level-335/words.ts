/*
 * Supplies the texts for 湖. The win line reads its parts from left to right as water, old and
 * moon; prompt and hint are shared.
 */
import characterComposerWords from '../../component/character-composer/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: characterComposerWords.prompt,
  win: {
    zh: '水边看古月。',
    en: 'It means lake: an old moon on the water.',
    tw: '水邊看古月。',
    ja: '水に古い月、「湖」。',
    ko: '물에 비친 옛 달이 호수.',
    de: 'Es bedeutet „See“: ein alter Mond im Wasser.',
  },
  hint: characterComposerWords.hint,
} satisfies LevelWords;
