/*
 * Supplies the texts for 秋. The win line links grain and fire, the two parts, to the colour of
 * autumn fields; prompt and hint are shared.
 */
import characterComposerWords from '../../component/character-composer/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: characterComposerWords.prompt,
  win: {
    zh: '庄稼红得像火。',
    en: 'It means autumn: the fields look like fire.',
    tw: '莊稼紅得像火。',
    ja: '稲が火のように色づく「秋」。',
    ko: '곡식이 불처럼 물드는 가을.',
    de: 'Es bedeutet „Herbst“: Die Felder leuchten wie Feuer.',
  },
  hint: characterComposerWords.hint,
} satisfies LevelWords;
