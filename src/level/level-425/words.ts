/*
 * Holds the question, the line after the win and the hint in six languages; the hint points to the
 * lit window instead of naming the knock.
 */
import type { LevelWords } from '../../language/text';

/**
 * Each text needs the same six language keys as its neighbours when one is added or changed.
 */
export default {
  prompt: {
    zh: '该如何开门？',
    en: 'How do you open this door?',
    tw: '該如何開門？',
    ja: 'このドア、どうやって開ける？',
    ko: '이 문은 어떻게 열까?',
    de: 'Wie geht diese Tür auf?',
  },
  win: {
    zh: '礼貌是最好用的钥匙。',
    en: 'Good manners fit every lock.',
    tw: '禮貌是最好用的鑰匙。',
    ja: '礼儀は、どの鍵穴にも合う。',
    ko: '예의는 어느 자물쇠에나 맞는 열쇠.',
    de: 'Gutes Benehmen passt in jedes Schloss.',
  },
  hint: {
    zh: '灯亮着，家里有人。',
    en: 'The light is on. Somebody is at home.',
    tw: '燈亮著，家裡有人。',
    ja: '明かりがついている。だれかいるようだ。',
    ko: '불이 켜져 있어. 누가 집에 있나 봐.',
    de: 'Es brennt Licht. Da ist jemand zu Hause.',
  },
} satisfies LevelWords;
