/*
 * Supplies the level's texts in six languages, among them the words in the bubble, which the
 * prefab reads by key.
 */
import type { LevelWords } from '../../language/text';

/**
 * The 333 and the three kilos also stand on the signs, so a changed weight has to be changed here
 * too.
 */
export default {
  prompt: {
    zh: '哪只猪最轻？',
    en: 'Which pig is the lightest?',
    tw: '哪隻豬最輕？',
    ja: 'いちばん軽いブタはどれ？',
    ko: '가장 가벼운 돼지는?',
    de: 'Welches Schwein ist am leichtesten?',
  },
  win: {
    zh: '三公斤，其中一公斤是奶。',
    en: 'Three kilos, and one of them is milk.',
    tw: '三公斤，其中一公斤是奶。',
    ja: '3キロ。うち1キロはミルク。',
    ko: '3킬로. 그중 1킬로는 우유.',
    de: 'Drei Kilo, und eins davon ist Milch.',
  },
  hint: {
    zh: '333公斤，好像不全是她自己的。',
    en: 'Are those 333 kilos all hers?',
    tw: '333公斤，好像不全是她自己的。',
    ja: '333キロは、本当に一頭分？',
    ko: '333킬로가 전부 혼자 몸무게일까?',
    de: 'Sind die 333 Kilo wirklich alle von ihr?',
  },
  knock: {
    zh: '请先敲门！',
    en: 'Knock first!',
    tw: '請先敲門！',
    ja: 'ノックは？',
    ko: '노크부터 해!',
    de: 'Erst anklopfen!',
  },
} satisfies LevelWords;
