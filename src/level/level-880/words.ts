/*
 * Holds this level's texts in six languages, grouped by their use and then by language.
 * `satisfies` checks them against `LevelWords` but keeps the exact keys, so that `school` and
 * `next` stay known to the type checker. `win` and `next` name the same day in each language, so
 * they have to be changed together.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '为什么这么多人学车？',
    en: 'Why does everybody learn to drive?',
    tw: '為什麼這麼多人學車？',
    ja: 'なぜみんな運転を習うの？',
    ko: '왜 다들 운전을 배울까?',
    de: 'Warum lernen hier alle Auto fahren?',
  },
  win: {
    zh: '下一班车后天来。驾校现在就开门。',
    en: 'The next bus comes on Thursday. The driving school is open now.',
    tw: '下一班車後天來。駕訓班現在就開門。',
    ja: '次のバスはあさって。教習所は今すぐ。',
    ko: '다음 버스는 모레. 운전 학원은 지금.',
    de: 'Der nächste Bus fährt übermorgen. Die Fahrschule hat offen.',
  },
  hint: {
    zh: '广告牌后面露出一个牌子。',
    en: 'There is another sign behind the big one.',
    tw: '廣告牌後面露出一個牌子。',
    ja: '看板のうしろに、もう一つ看板が。',
    ko: '큰 간판 뒤에 다른 표지판이 있어.',
    de: 'Hinter dem großen Schild steht noch eins.',
  },
  school: {
    zh: '驾校',
    en: 'Driving school',
    tw: '駕訓班',
    ja: '教習所',
    ko: '운전 학원',
    de: 'Fahrschule',
  },
  next: {
    zh: '下一班：\n后天',
    en: 'Next bus:\nThursday',
    tw: '下一班：\n後天',
    ja: '次のバス：\nあさって',
    ko: '다음 버스:\n모레',
    de: 'Nächster Bus:\nübermorgen',
  },
} satisfies LevelWords;
