/*
 * Only the win line is this level's own; an edit to the shared prompt or hint shows in the other
 * levels that use them.
 */
import skyLadderWords from '../../component/sky-ladder/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: skyLadderWords.prompt,
  win: {
    zh: '猫也没摸到。',
    en: 'And nobody stroked the cat.',
    tw: '貓也沒摸到。',
    ja: '猫もなでられなかった。',
    ko: '고양이도 못 쓰다듬었네.',
    de: 'Und niemand hat die Katze gestreichelt.',
  },
  hint: skyLadderWords.hint,
} satisfies LevelWords;
