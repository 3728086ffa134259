import kissWords from '../../component/kiss/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: kissWords.prompt,
  win: {
    zh: '青蛙没变王子，但它开心极了。',
    en: 'He is still a frog. A very happy one.',
    tw: '青蛙沒變王子，但牠開心極了。',
    ja: '王子にはならなかった。でも最高に幸せなカエル。',
    ko: '왕자는 못 됐다. 하지만 행복한 개구리다.',
    de: 'Er ist immer noch ein Frosch. Aber ein glücklicher.',
  },
  hint: {
    zh: '别太早松手，它会飘走的。',
    en: "Don't let go too early: he drifts.",
    tw: '別太早鬆手，牠會飄走的。',
    ja: '早く手を離すと、流されてしまう。',
    ko: '너무 일찍 손을 떼면 떠내려가.',
    de: 'Nicht zu früh loslassen, er treibt ab.',
  },
} satisfies LevelWords;
