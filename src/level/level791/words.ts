/*
 * Gives this level its prompt, winning line and hint, each in the same six languages; `satisfies`
 * checks the keys against LevelWords while the object keeps its own exact type.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '猫咪在玩什么？',
    en: 'What is the cat playing with?',
    tw: '貓咪在玩什麼？',
    ja: '猫は何で遊んでいる？',
    ko: '고양이는 뭘 가지고 놀까?',
    de: 'Womit spielt die Katze?',
  },
  win: {
    zh: '奶奶的毛衣又少了一只袖子。',
    en: 'Granny is one sleeve short again.',
    tw: '奶奶的毛衣又少了一隻袖子。',
    ja: 'おばあちゃんのセーター、また袖が片方ない。',
    ko: '할머니 스웨터 소매가 또 하나 모자란다.',
    de: 'Omas Pulli fehlt schon wieder ein Ärmel.',
  },
  hint: {
    zh: '顺着毛线看过去。',
    en: 'Follow the thread.',
    tw: '順著毛線看過去。',
    ja: '毛糸をたどってみよう。',
    ko: '털실을 따라가 봐.',
    de: 'Folge dem Faden.',
  },
} satisfies LevelWords;
