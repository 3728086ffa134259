/*
 * Texts of the cone level in six languages. The hint gives away that some cones are stacked, and
 * the winning line jokes about the road; neither tells the number.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '一共有几个路锥？',
    en: 'How many traffic cones are there?',
    tw: '一共有幾個三角錐？',
    ja: 'コーンは全部でいくつ？',
    ko: '고깔은 모두 몇 개?',
    de: 'Wie viele Verkehrskegel sind es?',
  },
  win: {
    zh: '路修好了吗？没有。',
    en: 'Is the road mended? No.',
    tw: '路修好了嗎？沒有。',
    ja: '道路は直った？まだ。',
    ko: '길은 고쳤어? 아니.',
    de: 'Ist die Straße repariert? Nein.',
  },
  hint: {
    zh: '有的套在一起。',
    en: 'Some are stacked.',
    tw: '有的套在一起。',
    ja: '重なっているのがある。',
    ko: '겹쳐진 것도 있어.',
    de: 'Manche stecken ineinander.',
  },
} satisfies LevelWords;
