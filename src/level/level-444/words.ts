/*
 * Texts of this level: the shared full-bed words, whose spread has to stay first so that this
 * `win` takes precedence.
 */
import fullBedWords from '../../component/full-bed/words';
import type { LevelWords } from '../../language/text';

export default {
  ...fullBedWords,
  win: {
    zh: '明天睡地板。',
    en: "Tomorrow I'm sleeping on the floor.",
    tw: '明天睡地板。',
    ja: '明日は床で寝よう。',
    ko: '내일은 바닥에서 자야지.',
    de: 'Morgen schlafe ich auf dem Boden.',
  },
} satisfies LevelWords;
