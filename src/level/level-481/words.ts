/*
 * Holds what this level says in six languages: the question, the line shown for a win, and a hint
 * that turns the question into a head count.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '谁不是劳动人民？',
    en: 'Who has no honest job?',
    tw: '誰不是勞動人民？',
    ja: 'まじめに働いていないのはだれ？',
    ko: '정직하게 일하지 않는 사람은?',
    de: 'Wer geht keiner ehrlichen Arbeit nach?',
  },
  win: {
    zh: '他说他上夜班。',
    en: 'He says he works nights.',
    tw: '他說他上夜班。',
    ja: '本人いわく「夜勤です」。',
    ko: '자기는 야간 근무래.',
    de: 'Er sagt, er arbeite nachts.',
  },
  hint: {
    zh: '数一数有几个人。',
    en: 'Count them again.',
    tw: '數一數有幾個人。',
    ja: 'もう一度数えてみて。',
    ko: '몇 명인지 다시 세어 봐.',
    de: 'Zähl sie noch einmal.',
  },
} satisfies LevelWords;
