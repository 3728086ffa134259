/*
 * Supplies the texts for 祝. The win line is itself a wish or congratulation, so it shows the
 * character in use.
 */
import characterComposerWords from '../../component/character-composer/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: characterComposerWords.prompt,
  win: {
    zh: '祝你天天开心！',
    en: 'It means all the best!',
    tw: '祝你天天開心！',
    ja: '「祝」、おめでとう！',
    ko: '축하해!',
    de: 'Es bedeutet alles Gute!',
  },
  hint: characterComposerWords.hint,
} satisfies LevelWords;
