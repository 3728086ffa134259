/*
 * Supplies the texts for 吉. The win line gives just the meaning, good luck, without taking the
 * character apart.
 */
import characterComposerWords from '../../component/character-composer/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: characterComposerWords.prompt,
  win: {
    zh: '大吉大利。',
    en: 'It means good luck.',
    tw: '大吉大利。',
    ja: '大吉です。',
    ko: '대길!',
    de: 'Es bedeutet „Glück“.',
  },
  hint: characterComposerWords.hint,
} satisfies LevelWords;
