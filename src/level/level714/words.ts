/*
 * The prompt, the winning line and the hint, each in the same six languages. The hint names his
 * exact place, right behind the front row, so moving him means rewriting it in six languages.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '找到没戴口罩的人！',
    en: 'Find the one without a mask!',
    tw: '找到沒戴口罩的人！',
    ja: 'マスクをしていない人は？',
    ko: '마스크를 안 쓴 사람을 찾아!',
    de: 'Finde den ohne Maske!',
  },
  win: {
    zh: '他说他在吹口哨。',
    en: 'He says he was only whistling.',
    tw: '他說他在吹口哨。',
    ja: '口笛をふいていただけだって。',
    ko: '휘파람을 불던 중이래.',
    de: 'Er sagt, er hat nur gepfiffen.',
  },
  hint: {
    zh: '他就躲在最前排后面。',
    en: 'He hides right behind the front row.',
    tw: '他就躲在最前排後面。',
    ja: 'いちばん前の列の、すぐ後ろ。',
    ko: '맨 앞줄 바로 뒤에 숨어 있어.',
    de: 'Er steckt gleich hinter der ersten Reihe.',
  },
} satisfies LevelWords;
