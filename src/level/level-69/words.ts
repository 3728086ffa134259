/*
 * The texts of the calendar level. The prompt is shared with the other sorting levels, while win
 * and hint are its own: the hint sends the player to the months, and the win explains the ice
 * cream.
 */
import sortingWords from '../../component/sorting/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: sortingWords.prompt,
  win: {
    zh: '冰淇淋很冷，但它只在夏天上班。',
    en: 'Ice cream is cold, but it works summers.',
    tw: '冰淇淋很冷，但它只在夏天上班。',
    ja: 'アイスは冷たいけど、夏が仕事の本番。',
    ko: '아이스크림은 차갑지만 여름에 일한다.',
    de: 'Eis ist kalt, arbeitet aber im Sommer.',
  },
  hint: {
    zh: '看看日历是几月。',
    en: 'Look at the months on the calendar.',
    tw: '看看月曆是幾月。',
    ja: 'カレンダーは何月かな？',
    ko: '달력이 몇 월인지 봐.',
    de: 'Schau auf die Monate im Kalender.',
  },
} satisfies LevelWords;
