/*
 * Holds the texts of the bathroom level in six languages. Besides prompt, win and hint there is a
 * fourth entry, pulled, which the prefab puts into the speech bubble that appears when she is
 * dropped too far from the seat. Renaming it breaks that bubble.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '没有纸怎么办？',
    en: 'No paper! What now?',
    tw: '沒有紙怎麼辦？',
    ja: '紙がない！どうする？',
    ko: '휴지가 없어! 어쩌지?',
    de: 'Kein Papier! Was nun?',
  },
  win: {
    zh: '三千年没拆的包装，今天拆了。',
    en: 'She had wanted to change for three thousand years anyway.',
    tw: '三千年沒拆的包裝，今天拆了。',
    ja: '三千年ぶりの着替えになりました。',
    ko: '어차피 삼천 년 만에 옷 한번 갈아입으려던 참이었다.',
    de: 'Nach dreitausend Jahren wollte sie sich sowieso mal umziehen.',
  },
  hint: {
    zh: '看看谁全身都是纸。',
    en: 'Somebody here wears nothing else.',
    tw: '看看誰全身都是紙。',
    ja: '全身まるごと紙の人がいる。',
    ko: '온몸이 휴지인 분이 계시네.',
    de: 'Jemand hier hat mehr als genug davon.',
  },
  pulled: {
    zh: '小心，我会散开的！',
    en: 'Careful, I unravel!',
    tw: '小心，我會散開的！',
    ja: '気をつけて、ほどけちゃう！',
    ko: '조심해, 다 풀린단 말이야!',
    de: 'Vorsicht, ich wickle mich ab!',
  },
} satisfies LevelWords;
