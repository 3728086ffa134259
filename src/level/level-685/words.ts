/*
 * The texts of the zip level in six languages. The hint points at the zip, and the win compares
 * the sizes of bear and driver: feet and inches in English, metres and centimetres in the others,
 * rounded to suit.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '里面藏着什么秘密？',
    en: 'What secret is hidden inside?',
    tw: '裡面藏著什麼秘密？',
    ja: '中に隠された秘密は？',
    ko: '안에 숨은 비밀은 뭘까?',
    de: 'Welches Geheimnis steckt darin?',
  },
  win: {
    zh: '大熊两米高，司机九厘米。',
    en: 'The bear: seven feet. The driver: three inches.',
    tw: '大熊兩公尺高，司機九公分。',
    ja: 'クマは二メートル。運転手は九センチ。',
    ko: '곰은 2미터, 운전사는 9센티미터.',
    de: 'Der Bär: zwei Meter. Der Fahrer: neun Zentimeter.',
  },
  hint: {
    zh: '哪只熊会带拉链？',
    en: 'Since when do bears have zips?',
    tw: '哪隻熊會帶拉鍊？',
    ja: 'クマにファスナーなんてあったっけ？',
    ko: '곰한테 지퍼가 있었나?',
    de: 'Seit wann haben Bären Reißverschlüsse?',
  },
} satisfies LevelWords;
