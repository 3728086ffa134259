/*
 * The texts of level 110; the hint is the shared one for line matching.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

/**
 * The three questions of the prompt follow the three rows from top to bottom: the weather, what to
 * take, whom to meet.
 */
export default {
  prompt: {
    zh: '什么天，带什么，见到谁？',
    en: "What's the weather, what do you take, who do you meet?",
    tw: '什麼天，帶什麼，見到誰？',
    ja: 'この天気、何を持って、だれに会う？',
    ko: '이 날씨엔 뭘 챙기고 누굴 만날까?',
    de: 'Welches Wetter, was brauchst du, wen triffst du?',
  },
  win: {
    zh: '出门看天。',
    en: 'Look up before you go out.',
    tw: '出門看天。',
    ja: '出かける前に空を見よう。',
    ko: '나가기 전에 하늘을 봐.',
    de: 'Erst zum Himmel schauen, dann raus.',
  },
  hint: lineMatchingWords.rows,
} satisfies LevelWords;
