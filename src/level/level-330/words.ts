/*
 * Supplies the texts for 旺. Most translations explain it as sun plus king, whereas the Chinese
 * lines simply repeat the character three times.
 */
import characterComposerWords from '../../component/character-composer/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: characterComposerWords.prompt,
  win: {
    zh: '旺旺旺！',
    en: 'It means thriving: the king of sunny days.',
    tw: '旺旺旺！',
    ja: '日と王で「旺」盛。',
    ko: '해와 왕이 만나 왕성하다.',
    de: 'Es bedeutet „blühend“: ein König in der Sonne.',
  },
  hint: characterComposerWords.hint,
} satisfies LevelWords;
