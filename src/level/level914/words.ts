/*
 * Holds the level's prompt, winning line and hint in six languages. `satisfies` checks the object
 * against `LevelWords` at compile time without widening its type, so a text that doesn't fit the
 * type fails the build.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '找到房间的钥匙。',
    en: 'She is locked in. Find the key.',
    tw: '找到房間的鑰匙。',
    ja: '閉じこめられた！鍵を見つけて。',
    ko: '갇혔어! 열쇠를 찾아.',
    de: 'Sie ist eingesperrt. Finde den Schlüssel.',
  },
  win: {
    zh: '她只是在试穿裙子。',
    en: 'She was only trying on a dress.',
    tw: '她只是在試穿裙子。',
    ja: '服を試着していただけ。',
    ko: '옷을 입어 보고 있었을 뿐이래.',
    de: 'Sie hat nur ein Kleid anprobiert.',
  },
  hint: {
    zh: '他口袋里露出来的是什么做的？',
    en: 'Something looks out of his pocket. What is it made of?',
    tw: '他口袋裡露出來的是什麼做的？',
    ja: 'ポケットからのぞいている物は、何でできている？',
    ko: '주머니에서 삐져나온 건 뭘로 만들었을까?',
    de: 'Aus seiner Tasche schaut etwas. Woraus ist es?',
  },
} satisfies LevelWords;
