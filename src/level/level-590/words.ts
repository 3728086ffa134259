/*
 * Gives this level a win line of its own in six languages, while task and hint come from the sky
 * ladder's words.
 */
import skyLadderWords from '../../component/sky-ladder/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: skyLadderWords.prompt,
  win: {
    zh: '小鸡自己也出来了。',
    en: 'The chick got out alone, too.',
    tw: '小雞自己也出來了。',
    ja: 'ひよこも自分で出てきた。',
    ko: '병아리도 혼자 나왔어.',
    de: 'Das Küken kam auch allein heraus.',
  },
  hint: skyLadderWords.hint,
} satisfies LevelWords;
