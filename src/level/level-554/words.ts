/*
 * Holds the prompt, win, hint and tear texts in six languages each.
 */
import type { LevelWords } from '../../language/text';

/**
 * `tear` is printed on the strip across the bottle. `satisfies` checks the shape but keeps the
 * exact keys known, so `words.tear.zh` still type-checks.
 */
export default {
  prompt: {
    zh: '帮乌鸦喝到水。',
    en: 'Help the crow get a drink.',
    tw: '幫烏鴉喝到水。',
    ja: 'カラスに水を飲ませて。',
    ko: '까마귀가 물을 마시게 해 줘.',
    de: 'Hilf der Krähe beim Trinken.',
  },
  win: {
    zh: '石头：我们等这个故事等了两千年。',
    en: 'The pebbles had waited 2,000 years for this part.',
    tw: '石頭：我們等這個故事等了兩千年。',
    ja: '小石「二千年も出番を待ったのに」',
    ko: '조약돌: 2천 년을 기다렸는데.',
    de: 'Die Kiesel haben 2000 Jahre auf ihre Rolle gewartet.',
  },
  hint: {
    zh: '现在的瓶子，不用石头也能开。',
    en: 'Modern bottles open without pebbles.',
    tw: '現在的瓶子，不用石頭也能開。',
    ja: '今どきのびんは、小石なしで開く。',
    ko: '요즘 병은 조약돌 없이도 열려.',
    de: 'Moderne Flaschen öffnet man ohne Kiesel.',
  },
  tear: {
    zh: '此处撕开',
    en: 'Tear here',
    tw: '此處撕開',
    ja: 'ここから開封',
    ko: '뜯는 곳',
    de: 'Hier aufreißen',
  },
} satisfies LevelWords;
