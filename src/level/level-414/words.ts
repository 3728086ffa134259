/*
 * Holds the cinema level's prompt, win line and hint in six languages; each prompt breaks into two
 * lines, the trouble and then the question.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint turns attention from his eyes to the view, without naming the hat.
 */
export default {
  prompt: {
    zh: '他什么也看不见。\n如何让他重见光明？',
    en: "He can't see a thing.\nHow can you help him?",
    tw: '他什麼也看不見。\n如何讓他重見光明？',
    ja: '彼には何も見えない。\nどうすれば見える？',
    ko: '아무것도 안 보인대.\n어떻게 도와줄까?',
    de: 'Er sieht überhaupt nichts.\nWie hilfst du ihm?',
  },
  win: {
    zh: '帽子也是买了票的。',
    en: 'The hat had paid for its seat, too.',
    tw: '帽子也是買了票的。',
    ja: '帽子だって、チケットを買っていた。',
    ko: '모자도 표를 사고 들어왔다.',
    de: 'Der Hut hatte auch eine Karte.',
  },
  hint: {
    zh: '他的眼睛没问题，是视野有问题。',
    en: 'His eyes are fine. The view is not.',
    tw: '他的眼睛沒問題，是視野有問題。',
    ja: '目は悪くない。悪いのは見晴らしだ。',
    ko: '눈은 멀쩡해. 앞이 문제야.',
    de: 'Seine Augen sind gut. Die Aussicht nicht.',
  },
} satisfies LevelWords;
