/*
 * Takes task and hint from the sky ladder and adds a win line about the insect, in six languages.
 */
import skyLadderWords from '../../component/sky-ladder/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: skyLadderWords.prompt,
  win: {
    zh: '它也想上去看看。',
    en: 'It wanted to go up, too.',
    tw: '牠也想上去看看。',
    ja: '虫も登りたかったらしい。',
    ko: '벌레도 올라가고 싶었대.',
    de: 'Sie wollte auch hinauf.',
  },
  hint: skyLadderWords.hint,
} satisfies LevelWords;
