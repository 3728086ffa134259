/*
 * Holds question, closing line and hint in six languages. The hint gives away the means, a line to
 * roll along, but not where to draw it.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '喂饱它。',
    en: 'Feed the panda.',
    tw: '餵飽牠。',
    ja: 'パンダをおなかいっぱいに。',
    ko: '판다를 배불리 먹여.',
    de: 'Mach den Panda satt.',
  },
  win: {
    zh: '竹子？今天休息。',
    en: 'Bamboo? Not today.',
    tw: '竹子？今天休息。',
    ja: '竹？きょうはお休み。',
    ko: '대나무? 오늘은 쉬는 날.',
    de: 'Bambus? Heute nicht.',
  },
  hint: {
    zh: '饼干会顺着线滚。',
    en: 'Biscuits roll along a line.',
    tw: '餅乾會順著線滾。',
    ja: 'クッキーは線の上を転がる。',
    ko: '쿠키는 선을 따라 굴러.',
    de: 'Kekse rollen eine Linie entlang.',
  },
} satisfies LevelWords;
