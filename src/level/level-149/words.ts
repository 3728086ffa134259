/*
 * Gives the level its texts in six languages. The prompt is taken from the gears component, so a
 * change there shows here too, while the win line and the hint belong to this level.
 */
import gearsWords from '../../component/gears/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: gearsWords.prompt,
  win: {
    zh: '刚才还喊热，现在想穿棉袄。',
    en: 'A minute ago he was too hot. Now he wants a coat.',
    tw: '剛才還喊熱，現在想穿棉襖。',
    ja: 'さっきまで暑かったのに、今はコートがほしい。',
    ko: '방금까지 덥다더니 이젠 외투를 찾는다.',
    de: 'Eben war ihm noch zu heiß. Jetzt will er einen Mantel.',
  },
  hint: {
    zh: '齿轮要碰到两边的邻居，又不能挤。先看空隙有多大。',
    en: 'A gear should touch both neighbours, not squeeze them.',
    tw: '齒輪要碰到兩邊的鄰居，又不能擠。先看空隙有多大。',
    ja: '両どなりに届いて、きつくない歯車を選ぼう。',
    ko: '톱니바퀴는 양옆에 닿되 끼면 안 돼. 틈부터 살펴봐.',
    de: 'Ein Zahnrad soll beide Nachbarn berühren, ohne zu drängeln.',
  },
} satisfies LevelWords;
