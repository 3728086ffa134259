/*
 * Combines the shared painting prompt and the shared hint named way with a win line of its own.
 */
import dropPaintWords from '../../component/drop-paint/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: dropPaintWords.prompt,
  win: {
    zh: '马戏团不能没有他。',
    en: 'No circus without him.',
    tw: '馬戲團不能沒有他。',
    ja: '彼がいないとサーカスじゃない。',
    ko: '서커스엔 이 친구가 있어야지.',
    de: 'Ohne ihn kein Zirkus.',
  },
  hint: dropPaintWords.way,
} satisfies LevelWords;
