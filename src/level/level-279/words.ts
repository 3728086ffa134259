/*
 * Offers the shared prompt and `order` hint together with a win line in six languages that belongs
 * to this level.
 */
import dropPaintWords from '../../component/drop-paint/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: dropPaintWords.prompt,
  win: {
    zh: '宝藏在那边！',
    en: 'The treasure lies that way!',
    tw: '寶藏在那邊！',
    ja: '宝はあっちだ！',
    ko: '보물은 저쪽이다!',
    de: 'Der Schatz liegt dort drüben!',
  },
  hint: dropPaintWords.order,
} satisfies LevelWords;
