/*
 * Holds the usual three texts and the two breathing instructions in six languages. Level_983 tells
 * the instructions apart by their zh wording, so those two must stay different, or the label would
 * no longer alternate.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '跟着它呼吸',
    en: 'Breathe along',
    tw: '跟著它呼吸',
    ja: 'いっしょに深呼吸',
    ko: '같이 숨 쉬어 봐',
    de: 'Atme mit',
  },
  win: {
    zh: '鱼也要放松。',
    en: 'Fish need a break, too.',
    tw: '魚也要放鬆。',
    ja: '魚にも休みが必要だ。',
    ko: '물고기도 쉬어야 해.',
    de: 'Auch Fische brauchen Pausen.',
  },
  hint: {
    zh: '坐着就好。',
    en: 'Just sit there.',
    tw: '坐著就好。',
    ja: '座っているだけでいい。',
    ko: '그냥 앉아 있으면 돼.',
    de: 'Einfach sitzen bleiben.',
  },
  breatheIn: { zh: '吸气', en: 'Breathe in', tw: '吸氣', ja: '吸って', ko: '들이쉬고', de: 'Einatmen' },
  breatheOut: { zh: '吐气', en: 'Breathe out', tw: '吐氣', ja: '吐いて', ko: '내쉬고', de: 'Ausatmen' },
} satisfies LevelWords;
