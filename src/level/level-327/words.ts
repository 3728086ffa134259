/*
 * Supplies the texts for 明. The win line names sun and moon, the two parts, and takes prompt and
 * hint from the shared composer words.
 */
import characterComposerWords from '../../component/character-composer/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: characterComposerWords.prompt,
  win: {
    zh: '太阳月亮都在，真亮。',
    en: 'It means bright: the sun and the moon at once.',
    tw: '太陽月亮都在，真亮。',
    ja: '日と月がそろって「明」るい。',
    ko: '해와 달이 다 있으니 밝다.',
    de: 'Es bedeutet „hell“: Sonne und Mond zugleich.',
  },
  hint: characterComposerWords.hint,
} satisfies LevelWords;
