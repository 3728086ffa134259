/*
 * Holds the texts in six languages. They repeat facts set elsewhere: the five in the prompts is
 * WANTED in the rules, and red and blue are the two balloon colours.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint states the real rule: one wrong colour ends the round, while a missed red one costs
 * nothing.
 */
export default {
  prompt: {
    zh: '扎破5个红气球。',
    en: 'Pop five red balloons.',
    tw: '戳破五個紅氣球。',
    ja: '赤い風船を五つ割って。',
    ko: '빨간 풍선 다섯 개를 터뜨려.',
    de: 'Lass fünf rote Luftballons platzen.',
  },
  win: {
    zh: '蓝气球今晚在天花板上过夜。',
    en: 'The blue ones spend the night on the ceiling.',
    tw: '藍氣球今晚在天花板上過夜。',
    ja: '青い風船は、天井でお泊まり。',
    ko: '파란 풍선들은 오늘 천장에서 잔다.',
    de: 'Die blauen schlafen heute an der Decke.',
  },
  hint: {
    zh: '戳错一个就得重来。别着急，红的还会来。',
    en: "One wrong colour and it's over. No hurry: red comes again.",
    tw: '戳錯一個就得重來。別著急，紅的還會來。',
    ja: 'ほかの色を割ったら終わり。あせらないで。赤はまた来る。',
    ko: '다른 색을 터뜨리면 끝이야. 서두르지 마. 빨간 건 또 와.',
    de: 'Eine falsche Farbe, und aus. Keine Eile: Rot kommt wieder.',
  },
} satisfies LevelWords;
