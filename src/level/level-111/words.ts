/*
 * Supplies this sheet's own win line and hint, while the prompt is the shared one for line
 * matching.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

/**
 * The hint gives the direction of the change, left into right, as `joy` plays it.
 */
export default {
  prompt: lineMatchingWords.prompt,
  win: {
    zh: '有的飞走了，有的嘎嘣脆。',
    en: 'Some can fly, and some are crisp.',
    tw: '有的飛走了，有的脆脆的。',
    ja: '飛ぶのもいれば、カリカリのもいる。',
    ko: '날기도 하고, 바삭하기도 하고.',
    de: 'Manche fliegen, manche sind knusprig.',
  },
  hint: {
    zh: '左边的会变成右边的谁？',
    en: 'Who on the left turns into what on the right?',
    tw: '左邊的會變成右邊的誰？',
    ja: '左のだれが、右の何に変わる？',
    ko: '왼쪽은 오른쪽의 뭘로 변할까?',
    de: 'Wer links wird rechts zu was?',
  },
} satisfies LevelWords;
