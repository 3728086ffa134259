/*
 * Holds what level 126 says in six languages: the task, the line after winning, and a hint that
 * steers away from matching by colour.
 */
import type { LevelWords } from '../../language/text';

/**
 * `satisfies` checks the shape while the object keeps its own precise type.
 */
export default {
  prompt: {
    zh: '将衣服配对。',
    en: 'Which hat goes with which clothes?',
    tw: '將衣服配對。',
    ja: 'どの帽子に、どの服？',
    ko: '어떤 모자에 어떤 옷일까?',
    de: 'Welcher Hut gehört zu welchem Kostüm?',
  },
  win: {
    zh: '有位客人以为是泳池派对。',
    en: 'One guest thought it was a pool party.',
    tw: '有位客人以為是泳池派對。',
    ja: 'ひとりだけ、プールパーティーだと思っていた。',
    ko: '한 손님은 풀 파티인 줄 알았다.',
    de: 'Ein Gast dachte, es sei eine Poolparty.',
  },
  hint: {
    zh: '别看颜色，看是谁的行头。',
    en: 'Never mind the colours. Who wears what?',
    tw: '別看顏色，看是誰的行頭。',
    ja: '色ではなく、だれの衣装かで考えよう。',
    ko: '색깔 말고, 누가 입는 옷인지 봐.',
    de: 'Achte nicht auf die Farben. Wer trägt was?',
  },
} satisfies LevelWords;
