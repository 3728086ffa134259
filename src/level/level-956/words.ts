/*
 * Holds the light switch's prompt, win and hint texts in six languages. As the toy has no end, the
 * prompt describes a game that goes on rather than a goal to reach.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '开、关、开、关……',
    en: 'On, off, on, off...',
    tw: '開、關、開、關……',
    ja: 'つけて、消して、つけて…',
    ko: '켰다, 껐다, 켰다...',
    de: 'An, aus, an, aus ...',
  },
  win: {
    zh: '家里没人管你。',
    en: 'Nobody here tells you to stop.',
    tw: '家裡沒人管你。',
    ja: 'だれも止めない。',
    ko: '아무도 말리지 않는다.',
    de: 'Hier schimpft niemand.',
  },
  hint: {
    zh: '按开关。',
    en: 'Press the switch.',
    tw: '按開關。',
    ja: 'スイッチを押す。',
    ko: '스위치를 눌러.',
    de: 'Drück den Schalter.',
  },
} satisfies LevelWords;
