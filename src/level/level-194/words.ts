/*
 * Holds what level 194 says, each text in the same six languages. Besides the usual prompt, win
 * and hint there is `thought`, whose Chinese text the prefab puts into his bubble at first.
 * `satisfies` checks the shape and still keeps `thought` known to the prefab.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '送女朋友的巧克力，我先尝尝？',
    en: 'Chocolates for my girlfriend. Shall I taste them first?',
    tw: '送女朋友的巧克力，我先嚐嚐？',
    ja: '彼女にあげるチョコ、先に味見しようかな？',
    ko: '여자 친구 줄 초콜릿, 내가 먼저 맛볼까?',
    de: 'Pralinen für meine Freundin. Soll ich vorkosten?',
  },
  win: {
    zh: '盖上盖子，保住感情。',
    en: 'Lid on, love saved.',
    tw: '蓋上蓋子，保住感情。',
    ja: 'ふたを閉めて、恋を守った。',
    ko: '뚜껑을 닫아 사랑을 지켰다.',
    de: 'Deckel zu, Liebe gerettet.',
  },
  hint: {
    zh: '一块也别尝，收好再送。',
    en: 'Not a single one! Put them away for her.',
    tw: '一塊也別嚐，收好再送。',
    ja: '1つも食べちゃダメ。ちゃんとしまってから渡そう。',
    ko: '하나도 안 돼! 잘 챙겨 뒀다가 줘.',
    de: 'Keine einzige! Pack sie gut für sie ein.',
  },
  thought: {
    zh: '先尝哪一块呢？',
    en: 'Which one first?',
    tw: '先嚐哪一塊呢？',
    ja: 'どれから食べよう？',
    ko: '어느 것부터 먹지?',
    de: 'Welche zuerst?',
  },
} satisfies LevelWords;
