/*
 * Asks who is at home and closes with advice about knocking, in six languages. The hint comes from
 * the line matching component's shared words.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '谁在家？',
    en: 'Who is at home?',
    tw: '誰在家？',
    ja: 'だれのおうち？',
    ko: '집에 누가 있지?',
    de: 'Wer ist zu Hause?',
  },
  win: {
    zh: '敲门前先想一想。',
    en: 'Think before you knock.',
    tw: '敲門前先想一想。',
    ja: 'ノックの前によく考えて。',
    ko: '두드리기 전에 생각해.',
    de: 'Denk nach, bevor du klopfst.',
  },
  hint: lineMatchingWords.sides,
} satisfies LevelWords;
