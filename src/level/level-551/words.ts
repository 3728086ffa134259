/*
 * Holds the prompt, win line and hint in six languages. The win line's dog licence refers to the
 * dog, which the car drawing puts behind the steering wheel, with a paw print on the number plate.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '车里是谁？',
    en: 'Who is in the car?',
    tw: '車裡是誰？',
    ja: '車の中にいるのはだれ？',
    ko: '차 안에 누가 있을까?',
    de: 'Wer sitzt im Auto?',
  },
  win: {
    zh: '它有证，养犬证。',
    en: 'He does have a licence. A dog licence.',
    tw: '牠有證，犬隻登記證。',
    ja: '免許？「犬の鑑札」なら持っている。',
    ko: '증은 있다. 반려견 등록증.',
    de: 'Papiere hat er. Einen Impfpass.',
  },
  hint: {
    zh: '玻璃上全是雾气。',
    en: 'The windscreen is all misted up.',
    tw: '玻璃上全是霧氣。',
    ja: 'フロントガラスがくもっている。',
    ko: '앞 유리에 김이 잔뜩 서렸어.',
    de: 'Die Scheibe ist ganz beschlagen.',
  },
} satisfies LevelWords;
