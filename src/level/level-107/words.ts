/*
 * Asks what helps and closes with everybody well again, in six languages, while the hint is
 * borrowed from the line matching component.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '什么能帮上忙？',
    en: 'What helps?',
    tw: '什麼能幫上忙？',
    ja: '何があれば助かる？',
    ko: '뭐가 도움이 될까?',
    de: 'Was hilft?',
  },
  win: {
    zh: '全都好了。',
    en: 'All better.',
    tw: '全都好了。',
    ja: 'みんな元気になった。',
    ko: '모두 괜찮아졌어.',
    de: 'Alles wieder gut.',
  },
  hint: lineMatchingWords.sides,
} satisfies LevelWords;
