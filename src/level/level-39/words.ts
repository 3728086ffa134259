/*
 * Holds the texts of this level by language. The prompt is shared with the other consultation; the
 * win line and the hint belong to the mummy.
 */
import consultationWords from '../../component/consultation/words';
import type { LevelWords } from '../../language/text';

/**
 * The buzzing in the hint is the mosquito drawn with the pyjamas.
 */
export default {
  prompt: consultationWords.prompt,
  win: {
    zh: '包了三千年，就为一个蚊子包。',
    en: 'Three thousand years of bandages for one mosquito bite.',
    tw: '包了三千年，就為一個蚊子包。',
    ja: '三千年の包帯。原因は蚊ひとつ。',
    ko: '삼천 년 붕대의 이유는 모기 한 방.',
    de: 'Dreitausend Jahre Verband wegen eines Mückenstichs.',
  },
  hint: {
    zh: '绷带下面，哪里有嗡嗡声？',
    en: 'Something buzzes under his bandages.',
    tw: '繃帶下面，哪裡有嗡嗡聲？',
    ja: '包帯の下で、ブーンと音がする。',
    ko: '붕대 밑에서 앵앵 소리가 나.',
    de: 'Unter seinem Verband summt etwas.',
  },
} satisfies LevelWords;
