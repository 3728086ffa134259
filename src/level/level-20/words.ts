/*
 * Gives a level its texts: the prompt is taken over from the shared colouring words, while the win
 * message and hint are written here.
 */
import coloringWords from '../../component/coloring/words';
import type { LevelWords } from '../../language/text';

/**
 * The prompt is a reference, so a change to the shared wording shows up here too.
 */
export default {
  prompt: coloringWords.prompt,
  win: {
    zh: '熊猫终于拍到了彩色照片。看不出来。',
    en: 'At last, a colour photo of the panda. You can hardly tell.',
    tw: '貓熊終於拍到了彩色照片。看不出來。',
    ja: 'パンダ、念願のカラー写真。見た目は同じ。',
    ko: '판다가 드디어 컬러 사진을 찍었다. 티는 안 난다.',
    de: 'Endlich ein Farbfoto vom Panda. Man merkt es kaum.',
  },
  hint: {
    zh: '玻璃不够盖满。有一位客人，本来就是黑白的。',
    en: "The glass won't do for everybody. One guest is black and white anyway.",
    tw: '玻璃不夠蓋滿。有一位客人，本來就是黑白的。',
    ja: 'ガラスは少し足りない。でも、もともと白黒のお客がひとり。',
    ko: '유리가 조금 모자라. 그런데 원래 흑백인 손님이 한 명 있어.',
    de: 'Das Glas reicht nicht für alle. Ein Gast ist sowieso schwarz-weiß.',
  },
} satisfies LevelWords;
