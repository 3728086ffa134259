import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '连一连：谁会变成谁？',
    en: 'Draw lines: who turns into what?',
    tw: '連一連：誰會變成誰？',
    ja: '線でつなごう。だれが何に変わる？',
    ko: '선으로 이어 봐. 누가 뭘로 변할까?',
    de: 'Zieh Linien: Wer wird zu was?',
  },
  win: {
    zh: '有的飞走了，有的嘎嘣脆。',
    en: 'Some can fly, and some are crisp.',
    tw: '有的飛走了，有的脆脆的。',
    ja: '飛ぶのもいれば、カリカリのもいる。',
    ko: '날기도 하고, 바삭하기도 하고.',
    de: 'Manche fliegen, manche sind knusprig.',
  },
  hint: {
    zh: '左边连右边。',
    en: 'Join the left to the right.',
    tw: '左邊連右邊。',
    ja: '左と右をつなごう。',
    ko: '왼쪽과 오른쪽을 이어.',
    de: 'Verbinde links mit rechts.',
  },
} satisfies LevelWords;
