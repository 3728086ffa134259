/*
 * Words for the zipper in six languages; the hint gives the direction, since pulling upwards from
 * the start moves nothing.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '里面是谁？',
    en: 'Who is in there?',
    tw: '裡面是誰？',
    ja: '中にいるのはだれ？',
    ko: '안에 누구지?',
    de: 'Wer ist da drin?',
  },
  win: {
    zh: '又拉上了，真害羞。',
    en: 'Zipped up again. How shy.',
    tw: '又拉上了，真害羞。',
    ja: 'また閉まった。はずかしがり屋だ。',
    ko: '또 잠갔네. 수줍기는.',
    de: 'Schon wieder zu. So schüchtern.',
  },
  hint: {
    zh: '把拉链往下拉。',
    en: 'Pull the zip down.',
    tw: '把拉鍊往下拉。',
    ja: 'ファスナーを下ろして。',
    ko: '지퍼를 내려 봐.',
    de: 'Zieh den Reißverschluss nach unten.',
  },
} satisfies LevelWords;
