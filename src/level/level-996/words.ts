/*
 * Asks who is fastest and answers that light outruns them all. In none of the six languages does
 * the hint name light: it only says that the winner arrived before the others could be seen.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '谁跑得最快？',
    en: 'Who is the fastest?',
    tw: '誰跑得最快？',
    ja: 'いちばん速いのはだれ？',
    ko: '누가 가장 빠를까?',
    de: 'Wer ist am schnellsten?',
  },
  win: {
    zh: '没有谁跑得过光。',
    en: 'Nobody outruns light.',
    tw: '沒有誰跑得過光。',
    ja: '光より速いものはない。',
    ko: '빛보다 빠른 건 없어.',
    de: 'Niemand überholt das Licht.',
  },
  hint: {
    zh: '它已经到了，你才看见它们。',
    en: 'It got there before you could even see them.',
    tw: '它已經到了，你才看見牠們。',
    ja: 'それが先に着いたから、みんなが見える。',
    ko: '그게 먼저 도착해서 다들 보이는 거야.',
    de: 'Ohne den Sieger könntest du die anderen gar nicht sehen.',
  },
} satisfies LevelWords;
