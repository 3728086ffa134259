/*
 * Holds the question, the closing line and the hint of the strong man's level in six languages.
 * The closing line gives the answer away, while the hint only points from weight to the player's
 * own body.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '大力士永远举不起什么？',
    en: 'What can a strongman never lift?',
    tw: '大力士永遠舉不起什麼？',
    ja: '力持ちでも絶対に持ち上げられないものは？',
    ko: '천하장사도 절대 못 드는 것은?',
    de: 'Was kann ein starker Mann niemals heben?',
  },
  win: {
    zh: '什么都举得起，就是举不起自己。',
    en: 'We are all our own heaviest load.',
    tw: '什麼都舉得起，就是舉不起自己。',
    ja: '人生でいちばん重い荷物は、自分自身。',
    ko: '인생에서 가장 무거운 짐은 나 자신.',
    de: 'Die schwerste Last ist man sich selbst.',
  },
  hint: {
    zh: '跟重量没关系。换你来试试？',
    en: "It's not about weight. Try it yourself.",
    tw: '跟重量沒關係。換你來試試？',
    ja: '重さは関係ない。自分で試してみて。',
    ko: '무게 문제가 아니야. 너도 한번 해 봐.',
    de: 'Am Gewicht liegt es nicht. Versuch es mal bei dir.',
  },
} satisfies LevelWords;
