/*
 * Holds the texts of level 570 in six languages. Besides the prompt, win and hint there is a start
 * entry, which the prefab puts on the button.
 */
import type { LevelWords } from '../../language/text';

/**
 * With satisfies the object keeps its own inferred type, so words.start.zh still type-checks in
 * the prefab.
 */
export default {
  prompt: {
    zh: '怎么赢过大熊？',
    en: 'How can he beat the bear?',
    tw: '怎麼贏過大熊？',
    ja: 'どうすればクマに勝てる？',
    ko: '어떻게 하면 곰을 이길까?',
    de: 'Wie besiegt er den Bären?',
  },
  win: {
    zh: '规则没说不能开拖拉机。',
    en: 'Nobody said anything about tractors.',
    tw: '規則沒說不能開拖拉機。',
    ja: 'トラクター禁止とは言ってない。',
    ko: '트랙터가 안 된다는 규칙은 없다.',
    de: 'Von Traktoren stand nichts in den Regeln.',
  },
  hint: {
    zh: '他需要一个更有力气的队友。',
    en: 'He needs a stronger team-mate.',
    tw: '他需要一個更有力氣的隊友。',
    ja: 'もっと力持ちの仲間がいるといいね。',
    ko: '더 힘센 동료가 필요해.',
    de: 'Er braucht einen stärkeren Mitspieler.',
  },
  start: {
    zh: '开始',
    en: 'Start',
    tw: '開始',
    ja: 'スタート',
    ko: '시작',
    de: 'Start',
  },
} satisfies LevelWords;
