import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '早上、中午、晚上，各有什么？',
    en: 'Morning, noon and night: what belongs where?',
    tw: '早上、中午、晚上，各有什麼？',
    ja: '朝、昼、夜。どれがいつのもの？',
    ko: '아침, 점심, 밤. 무엇이 어울릴까?',
    de: 'Morgens, mittags, nachts: Was gehört wozu?',
  },
  win: {
    zh: '充实的一天，该睡了。',
    en: 'A full day. Time for bed.',
    tw: '充實的一天，該睡了。',
    ja: 'いい一日だった。もう寝よう。',
    ko: '꽉 찬 하루. 이제 자자.',
    de: 'Ein voller Tag. Ab ins Bett.',
  },
  hint: {
    zh: '每排选一张，从上到下连起来。',
    en: 'One card of each row, from top to bottom.',
    tw: '每排選一張，從上到下連起來。',
    ja: '一列から一枚ずつ、上から下へつなごう。',
    ko: '줄마다 한 장씩, 위에서 아래로 이어.',
    de: 'Aus jeder Reihe eine Karte, von oben nach unten.',
  },
} satisfies LevelWords;
