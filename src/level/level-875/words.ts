/*
 * Borrows prompt and hint from the shared bubble wrap texts and adds only the win line. The `row`
 * hint suits a parcel without `clickTwice`.
 */
import bubbleWrapWords from '../../component/bubble-wrap/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: bubbleWrapWords.prompt,
  win: {
    zh: '没了泡泡，花瓶开始紧张了。',
    en: 'Now the vase is nervous.',
    tw: '沒了泡泡，花瓶開始緊張了。',
    ja: '花びんは急に不安になった。',
    ko: '이제 꽃병이 불안해한다.',
    de: 'Jetzt ist die Vase nervös.',
  },
  hint: bubbleWrapWords.row,
} satisfies LevelWords;
