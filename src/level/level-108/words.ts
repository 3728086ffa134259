/*
 * Asks what is inside and closes with a conjurer's formula, in six languages. The hint is the one
 * shared through the line matching component.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '里面藏着什么？',
    en: 'What is inside?',
    tw: '裡面藏著什麼？',
    ja: '中に何が入ってる？',
    ko: '안에 뭐가 들었지?',
    de: 'Was steckt drin?',
  },
  win: {
    zh: '变，变，变！',
    en: 'Abracadabra!',
    tw: '變，變，變！',
    ja: 'あら、ふしぎ！',
    ko: '수리수리마수리!',
    de: 'Hokuspokus!',
  },
  hint: lineMatchingWords.sides,
} satisfies LevelWords;
