/*
 * Prompt, closing line and hint for the level, in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint asks for the very last leaf because the level demands 0.98 of the rubbing; if that
 * share were lowered, the wording would be stricter than the rule.
 */
export default {
  prompt: {
    zh: '让他们开心。',
    en: 'Make them happy.',
    tw: '讓他們開心。',
    ja: 'ふたりを喜ばせて。',
    ko: '두 아이를 기쁘게 해 줘.',
    de: 'Mach die beiden glücklich.',
  },
  win: {
    zh: '秋天也要吃冰淇淋。',
    en: 'Ice cream knows no season.',
    tw: '秋天也要吃冰淇淋。',
    ja: '秋だって、アイスの季節。',
    ko: '가을에도 아이스크림이지.',
    de: 'Eis geht auch im Herbst.',
  },
  hint: {
    zh: '树叶底下有什么？擦干净，一片也别留。',
    en: 'What is under the leaves? Brush off every last one.',
    tw: '樹葉底下有什麼？擦乾淨，一片也別留。',
    ja: '葉っぱの下に何かある。一枚残らずはらおう。',
    ko: '낙엽 밑에 뭐가 있지? 하나도 남기지 말고 쓸어 내.',
    de: 'Was steckt unter dem Laub? Wisch alles weg, bis aufs letzte Blatt.',
  },
} satisfies LevelWords;
