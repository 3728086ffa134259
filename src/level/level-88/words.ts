/*
 * Texts for sorting computers by age. The hint names details that are really drawn: the cassette
 * recorder, the discs and the keyboards. The win line about the empty battery goes with the
 * `empty` clip that ends the level, so the two should change together.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '电脑的进化。',
    en: 'Computer evolution.',
    tw: '電腦的進化。',
    ja: 'コンピューターの進化。',
    ko: '컴퓨터의 진화.',
    de: 'Die Evolution des Computers.',
  },
  win: {
    zh: '越来越薄，越来越聪明，还是会没电。',
    en: 'Thinner, smarter, and still out of battery.',
    tw: '越來越薄，越來越聰明，還是會沒電。',
    ja: '薄く賢くなっても、やっぱり電池は切れる。',
    ko: '더 얇고 똑똑해져도 배터리는 여전히 방전.',
    de: 'Dünner, klüger, und trotzdem immer der Akku leer.',
  },
  hint: {
    zh: '找找磁带、光盘和键盘。',
    en: 'Look for the tape, the disc and the keys.',
    tw: '找找錄音帶、光碟和鍵盤。',
    ja: 'カセット、CD、キーボードに注目。',
    ko: '카세트, 시디, 키보드를 찾아봐.',
    de: 'Achte auf Kassette, CD und Tasten.',
  },
} satisfies LevelWords;
