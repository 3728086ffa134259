/*
 * Supplies the texts in six languages. Besides the usual three there are the label on the sign and
 * the one on the button, which the prefab reads by key.
 */
import type { LevelWords } from '../../language/text';

/**
 * The 53 and the 3 in the hint repeat the digits on the sign and have to change with them.
 */
export default {
  prompt: {
    zh: '击中目标。',
    en: 'Hit the target.',
    tw: '擊中目標。',
    ja: '的に当てよう。',
    ko: '과녁을 맞혀 봐.',
    de: 'Triff das Ziel.',
  },
  win: {
    zh: '天气预报，改一个字就行。',
    en: 'Change the forecast, and the weather follows.',
    tw: '天氣預報，改一個字就行。',
    ja: '天気は、数字ひとつで変えられる。',
    ko: '날씨는 숫자 하나로 바뀐다.',
    de: 'Eine Ziffer weniger, und schon ist das Wetter besser.',
  },
  hint: {
    zh: '53米每秒是飓风。3米每秒呢？',
    en: '53 m/s is a hurricane. 3 m/s is a breeze.',
    tw: '53公尺每秒是颶風。3公尺每秒呢？',
    ja: '秒速53mは暴風。3mなら、そよ風。',
    ko: '초속 53m는 태풍. 3m라면 산들바람.',
    de: '53 m/s sind ein Orkan. 3 m/s sind ein Lüftchen.',
  },
  wind: { zh: '风速', en: 'Wind', tw: '風速', ja: '風速', ko: '풍속', de: 'Wind' },
  fire: { zh: '发射', en: 'Fire', tw: '發射', ja: '発射', ko: '발사', de: 'Feuer' },
} satisfies LevelWords;
