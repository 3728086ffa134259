/*
 * Joins the task and hint of the sky ladder with a win line about the button, written out in six
 * languages.
 */
import skyLadderWords from '../../component/sky-ladder/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: skyLadderWords.prompt,
  win: {
    zh: '没人知道它是干什么的。',
    en: 'Nobody knows what it was for.',
    tw: '沒人知道它是幹什麼的。',
    ja: '何のボタンかはだれも知らない。',
    ko: '무슨 버튼인지 아무도 몰라.',
    de: 'Niemand weiß, wofür er war.',
  },
  hint: skyLadderWords.hint,
} satisfies LevelWords;
