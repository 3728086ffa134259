/*
 * Supplies the texts for 岁. The win line speaks of growing a year older, which fits the birthday
 * cake used as the clue.
 */
import characterComposerWords from '../../component/character-composer/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: characterComposerWords.prompt,
  win: {
    zh: '又长一岁。',
    en: 'It means a year of your life.',
    tw: '又長一歲。',
    ja: 'また一つ年を取った。',
    ko: '또 한 살 먹었네.',
    de: 'Es bedeutet „Lebensjahr“.',
  },
  hint: characterComposerWords.hint,
} satisfies LevelWords;
