/*
 * Holds the prompt, the closing line and the hint in six languages. The hint speaks of throwing
 * one at the others because the clink comes from two blocks meeting, not from a block and a wall.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '甩起来，叮叮当当',
    en: 'Throw them about',
    tw: '甩起來，叮叮噹噹',
    ja: '投げてカチャカチャ',
    ko: '던져 봐, 쨍그랑',
    de: 'Wirf sie durcheinander',
  },
  win: {
    zh: '楼下来敲门了。',
    en: 'The neighbour downstairs is knocking.',
    tw: '樓下來敲門了。',
    ja: '下の階の人が来た。',
    ko: '아래층에서 올라왔어.',
    de: 'Der Nachbar von unten klopft.',
  },
  hint: {
    zh: '抓一块，往别的上面扔。',
    en: 'Take one and throw it at the others.',
    tw: '抓一塊，往別的上面扔。',
    ja: '一つつかんで、ほかにぶつけて。',
    ko: '하나를 잡아 다른 것에 던져 봐.',
    de: 'Nimm einen und wirf ihn gegen die anderen.',
  },
} satisfies LevelWords;
