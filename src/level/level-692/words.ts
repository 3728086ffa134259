/*
 * Holds this level's wording in six languages; the hint asks what keeps the water off and names
 * the parasol in none of them.
 */
import type { LevelWords } from '../../language/text';

/**
 * The win line tells of raised heads, which is what the swap to the blooming pictures shows.
 */
export default {
  prompt: {
    zh: '一笔擦掉，给向日葵浇浇水。',
    en: 'Rub it away in one stroke: give the sunflowers a drink.',
    tw: '一筆擦掉，給向日葵澆澆水。',
    ja: 'ひと筆で消して。ヒマワリに水を。',
    ko: '한 번에 지워 줘. 해바라기에게 물을 줘.',
    de: 'Ein Wisch, ohne abzusetzen: Gib den Sonnenblumen zu trinken.',
  },
  win: {
    zh: '喝饱了，头也抬起来了。',
    en: 'Cheers! Heads up again.',
    tw: '喝飽了，頭也抬起來了。',
    ja: 'たっぷり飲んで、顔も上がった。',
    ko: '실컷 마시고 고개를 들었다.',
    de: 'Prost! Und schon heben sie die Köpfe.',
  },
  hint: {
    zh: '水有的是，是谁挡住了？',
    en: 'There is plenty of water. What keeps it off?',
    tw: '水多的是，是誰擋住了？',
    ja: '水はたっぷりある。さえぎっているのは？',
    ko: '물은 충분해. 뭐가 막고 있지?',
    de: 'Wasser gibt es genug. Was hält es ab?',
  },
} satisfies LevelWords;
