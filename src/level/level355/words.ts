/*
 * Holds the question, the closing line and the hint of the dragon's level in six languages. The
 * hint recalls enlarging a photo, the same two-finger gesture that makes the elephant grow.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '打败喷火龙！',
    en: 'Beat the dragon!',
    tw: '打敗噴火龍！',
    ja: 'ドラゴンをやっつけろ！',
    ko: '용을 물리쳐!',
    de: 'Besieg den Drachen!',
  },
  win: {
    zh: '火气全消了。',
    en: 'All he needed was a shower.',
    tw: '火氣全消了。',
    ja: '頭を冷やしたら、いいやつだった。',
    ko: '샤워 한 번에 화가 풀렸다.',
    de: 'Er brauchte nur mal eine Dusche.',
  },
  hint: {
    zh: '小象太小了。手机上的照片，平时怎么放大？',
    en: 'He is too small. How do you enlarge a picture on your phone?',
    tw: '小象太小了。手機上的照片，平時怎麼放大？',
    ja: '小さすぎる。写真を大きくするときは？',
    ko: '너무 작아. 사진은 어떻게 키우지?',
    de: 'Er ist zu klein. Wie vergrößerst du ein Foto auf dem Handy?',
  },
} satisfies LevelWords;
