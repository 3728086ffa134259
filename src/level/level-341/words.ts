/*
 * Supplies the texts for 想. The win line describes looking, 目, with the heart, 心, and does not
 * mention the third part, 木.
 */
import characterComposerWords from '../../component/character-composer/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: characterComposerWords.prompt,
  win: {
    zh: '心里装着，就是想。',
    en: 'It means thinking of somebody: a look with the heart.',
    tw: '心裡裝著，就是想。',
    ja: '心で見る、それが「想」。',
    ko: '마음으로 보는 게 생각.',
    de: 'Es bedeutet „an jemanden denken“: mit dem Herzen sehen.',
  },
  hint: characterComposerWords.hint,
} satisfies LevelWords;
