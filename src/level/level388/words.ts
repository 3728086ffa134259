/*
 * Holds the request, the closing line and the hint for the fish in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * Both Chinese prompts ask to find the biggest fish, the others to make it. The three fish of the
 * closing line are the shoal without its winner.
 */
export default {
  prompt: {
    zh: '找出最大的鱼！',
    en: 'Make the biggest fish!',
    tw: '找出最大的魚！',
    ja: 'いちばん大きい魚を作れ！',
    ko: '가장 큰 물고기를 만들어 봐!',
    de: 'Mach den größten Fisch!',
  },
  win: {
    zh: '三条鱼下肚，当然最大。',
    en: 'Three fish later, no contest.',
    tw: '三條魚下肚，當然最大。',
    ja: '三匹食べれば、文句なしのいちばん。',
    ko: '셋을 먹었으니 당연히 제일 크지.',
    de: 'Drei Fische später gab es keine Zweifel.',
  },
  hint: {
    zh: '现在还没有最大的。大鱼吃什么？',
    en: "It isn't big enough yet. What do big fish eat?",
    tw: '現在還沒有最大的。大魚吃什麼？',
    ja: 'まだいちばんじゃない。大きい魚は何を食べる？',
    ko: '아직은 부족해. 큰 물고기는 뭘 먹을까?',
    de: 'Noch ist keiner groß genug. Was fressen große Fische?',
  },
} satisfies LevelWords;
