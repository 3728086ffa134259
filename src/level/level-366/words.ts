/*
 * Holds the level's prompt, win line and hint in six languages. The last two rest on the loose N
 * lying at 90 degrees, where it reads as a Z, so another letter would need new lines.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '把字母表补完整。',
    en: 'Complete the alphabet.',
    tw: '把字母表補完整。',
    ja: 'アルファベットを完成させて。',
    ko: '알파벳을 완성해 줘.',
    de: 'Mach das Alphabet vollständig.',
  },
  win: {
    zh: '它不是Z，它只是躺着。',
    en: 'It was never a Z. It was just lying down.',
    tw: '它不是Z，它只是躺著。',
    ja: 'Zじゃない。寝てただけ。',
    ko: 'Z가 아니라 누워 있었을 뿐이다.',
    de: 'Das war nie ein Z. Es lag nur auf der Seite.',
  },
  hint: {
    zh: '有个字母睡倒了。',
    en: 'One of the letters has fallen over.',
    tw: '有個字母睡倒了。',
    ja: '倒れてる文字がある。',
    ko: '쓰러진 글자가 하나 있어.',
    de: 'Ein Buchstabe ist umgefallen.',
  },
} satisfies LevelWords;
