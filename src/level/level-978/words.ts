/*
 * Holds the prompt, win line and hint in six languages. The hint names both halves of a flick, as
 * the rules need a grip on the spinner and a release away from it.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '转一下，脑子就空了',
    en: 'Give it a spin',
    tw: '轉一下，腦子就空了',
    ja: '回すと頭が空っぽになる',
    ko: '한번 돌려 봐',
    de: 'Gib ihm Schwung',
  },
  win: {
    zh: '它还在转。',
    en: 'It is still going.',
    tw: '它還在轉。',
    ja: 'まだ回っている。',
    ko: '아직도 돌고 있어.',
    de: 'Er dreht sich noch immer.',
  },
  hint: {
    zh: '抓住一角，用力甩出去。',
    en: 'Grab an arm and fling it.',
    tw: '抓住一角，用力甩出去。',
    ja: '羽をつかんで、はじいて。',
    ko: '날개를 잡고 휙 튕겨.',
    de: 'Pack einen Flügel und wirf ihn herum.',
  },
} satisfies LevelWords;
