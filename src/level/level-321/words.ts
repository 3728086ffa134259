/*
 * Supplies the texts of the shortening puzzle. It has its own hint instead of the shared one,
 * because the goat as a mower is the pair that needs explaining; the German win line puns on
 * bleating and mowing.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '用什么把它弄短？',
    en: 'What makes it shorter?',
    tw: '用什麼把它弄短？',
    ja: '何を使えば短くなる？',
    ko: '무엇으로 짧게 할까?',
    de: 'Womit wird es kürzer?',
  },
  win: {
    zh: '草坪修好了，割草机说：咩。',
    en: 'The lawn is done. The mower says "baa".',
    tw: '草坪修好了，割草機說：咩。',
    ja: '芝刈り完了。芝刈り機は「メェ」と鳴いた。',
    ko: '잔디 끝. 잔디깎이가 "메에" 했다.',
    de: 'Der Rasen ist fertig. Der Mäher sagt „Mäh“.',
  },
  hint: {
    zh: '有一台割草机不用电。',
    en: 'One mower needs no plug.',
    tw: '有一台割草機不用電。',
    ja: '電気のいらない芝刈り機がいる。',
    ko: '전기가 필요 없는 잔디깎이가 있어.',
    de: 'Ein Rasenmäher braucht keinen Strom.',
  },
} satisfies LevelWords;
