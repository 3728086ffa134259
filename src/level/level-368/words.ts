/*
 * Holds the question, the line at the win and the hint in six languages. The hint says that
 * everybody hides something, so finding a full belly proves nothing: it has to be the ring.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '谁偷了戒指。',
    en: 'Who has stolen the ring?',
    tw: '誰偷了戒指。',
    ja: '指輪をぬすんだのはだれ？',
    ko: '누가 반지를 훔쳤을까?',
    de: 'Wer hat den Ring gestohlen?',
  },
  win: {
    zh: '他以为那是甜甜圈。',
    en: 'He took it for a very small doughnut.',
    tw: '他以為那是甜甜圈。',
    ja: '小さなドーナツだと思ったらしい。',
    ko: '작은 도넛인 줄 알았대.',
    de: 'Er hielt ihn für einen kleinen Donut.',
  },
  hint: {
    zh: '每个人的肚子里都有东西。',
    en: 'They all have something inside. What is it?',
    tw: '每個人的肚子裡都有東西。',
    ja: 'みんな何かをかくしている。',
    ko: '다들 뭔가 숨기고 있어.',
    de: 'Alle haben etwas im Bauch. Aber was?',
  },
} satisfies LevelWords;
