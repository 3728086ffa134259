/*
 * Supplies the texts for 财. The win line explains wealth as shells, 贝, plus talent, 才, and borrows
 * prompt and hint from the composer.
 */
import characterComposerWords from '../../component/character-composer/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: characterComposerWords.prompt,
  win: {
    zh: '有贝壳，还得有才。',
    en: 'It means wealth: shells and talent.',
    tw: '有貝殼，還得有才。',
    ja: '貝と才で「財」。',
    ko: '조개와 재주가 재물이다.',
    de: 'Es bedeutet „Reichtum“: Muscheln und Talent.',
  },
  hint: characterComposerWords.hint,
} satisfies LevelWords;
