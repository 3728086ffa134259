/*
 * The win line gives away that the hair was painted, so it must not turn up in the hint, which is
 * the shared one.
 */
import skyLadderWords from '../../component/sky-ladder/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: skyLadderWords.prompt,
  win: {
    zh: '那根头发是画上去的。',
    en: 'That hair was only painted.',
    tw: '那根頭髮是畫上去的。',
    ja: 'あの髪の毛は絵だった。',
    ko: '그 머리카락은 그림이었어.',
    de: 'Das Haar war nur gemalt.',
  },
  hint: skyLadderWords.hint,
} satisfies LevelWords;
