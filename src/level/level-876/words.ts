/*
 * Shares prompt and hint with the other parcels. The win line names thirty-six, the 6 rows times 6
 * columns of the prefab, so a new size needs a new line.
 */
import bubbleWrapWords from '../../component/bubble-wrap/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: bubbleWrapWords.prompt,
  win: {
    zh: '它数着呢：三十六下。',
    en: 'It was counting along: thirty-six.',
    tw: '牠數著呢：三十六下。',
    ja: '「三十六回、ちゃんと数えたよ」',
    ko: '안에서 세고 있었다. 서른여섯 번.',
    de: 'Es hat mitgezählt: sechsunddreißig.',
  },
  hint: bubbleWrapWords.row,
} satisfies LevelWords;
