/*
 * Holds the texts of the old and new level in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * Both the hint and the win line call the left side the old one, so they hold only while the pairs
 * put the old object first. The win line also needs that side free of batteries.
 */
export default {
  prompt: {
    zh: '奶奶那时候用什么？',
    en: 'What did great-granny use instead?',
    tw: '奶奶那時候用什麼？',
    ja: 'ひいおばあちゃんは何を使った？',
    ko: '증조할머니는 뭘 썼을까?',
    de: 'Was nahm Uroma dafür?',
  },
  win: {
    zh: '左边的，一样都不用充电。',
    en: 'Nothing on the left ever ran out of battery.',
    tw: '左邊的，一樣都不用充電。',
    ja: '左側は、どれも充電いらず。',
    ko: '왼쪽은 하나도 충전이 필요 없다.',
    de: 'Links ist noch nie ein Akku leer gewesen.',
  },
  hint: {
    zh: '左边的老，右边的新，干的是同一件事。',
    en: 'Old on the left, new on the right, and the same job.',
    tw: '左邊的老，右邊的新，幹的是同一件事。',
    ja: '左は昔、右は今。仕事は同じ。',
    ko: '왼쪽은 옛날, 오른쪽은 요즘. 하는 일은 같아.',
    de: 'Links alt, rechts neu, und dieselbe Arbeit.',
  },
} satisfies LevelWords;
