/*
 * Gives the prompt, the line after the win and the hint in six languages; `satisfies` checks the
 * shape against LevelWords and still keeps the literal's own type.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '谁的颜色最多？',
    en: 'Who has the most colours?',
    tw: '誰的顏色最多？',
    ja: 'いちばん色が多いのはだれ？',
    ko: '색깔이 가장 많은 건 누구?',
    de: 'Wer hat die meisten Farben?',
  },
  win: {
    zh: '它今天只是没心情。',
    en: "It just wasn't in the mood today.",
    tw: '牠今天只是沒心情。',
    ja: '今日は気分じゃなかっただけ。',
    ko: '오늘은 그럴 기분이 아니었대.',
    de: 'Heute war ihm nur nicht danach.',
  },
  hint: {
    zh: '有位客人正装成树叶。',
    en: 'One guest pretends to be a leaf.',
    tw: '有位客人正裝成樹葉。',
    ja: '葉っぱのふりをしているお客がいる。',
    ko: '나뭇잎인 척하는 손님이 있어.',
    de: 'Ein Gast tut so, als wäre er ein Blatt.',
  },
} satisfies LevelWords;
