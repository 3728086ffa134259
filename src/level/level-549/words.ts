/*
 * Takes the prompt from the shared loose-thread words and adds its own win line and hint. The hint
 * speaks of an officer and an exclamation mark, so it has to match the guard and the alert in the
 * prefab.
 */
import looseThreadWords from '../../component/loose-thread/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: looseThreadWords.disguise,
  win: {
    zh: '难怪他走路那么小心。',
    en: "So that's why he never takes off his hat.",
    tw: '難怪他走路那麼小心。',
    ja: 'だから帽子をぬがなかったのか。',
    ko: '그래서 모자를 절대 안 벗었구나.',
    de: 'Darum nimmt er also nie den Hut ab.',
  },
  hint: {
    zh: '按住扯帽子的线。见感叹号松手，等警察看完再扯。',
    en: 'Hold to unravel his hat. At the "!" let go until the officer has looked.',
    tw: '按住扯帽子的線。見驚嘆號鬆手，等警察看完再扯。',
    ja: '押すと帽子がほどける。「！」で離し、警官が見終わるまで待とう。',
    ko: '누르면 모자가 풀려. "!"에 놓고, 경찰이 다 볼 때까지 기다려.',
    de: 'Halten löst den Hut auf. Lass beim „!“ los, bis der Polizist geschaut hat.',
  },
} satisfies LevelWords;
