/*
 * Holds the level's texts in six languages. The prefab hands over the whole object, and takes the
 * zh texts of `late` and `forgets` by key for what the neighbours say.
 */
import type { LevelWords } from '../../language/text';

/**
 * `satisfies` checks the shape and keeps the exact keys, so a wrong key in the prefab fails to
 * compile.
 */
export default {
  prompt: {
    zh: '谁是他老婆？',
    en: 'Who is his wife?',
    tw: '誰是他老婆？',
    ja: '彼の奥さんはだれ？',
    ko: '누가 그의 아내일까?',
    de: 'Wer ist seine Frau?',
  },
  win: {
    zh: '铃声一响，真相大白。',
    en: 'The truth has a ringtone.',
    tw: '鈴聲一響，真相大白。',
    ja: '真実は着信音とともに。',
    ko: '벨이 울리면 진실이 드러난다.',
    de: 'Die Wahrheit hat einen Klingelton.',
  },
  hint: {
    zh: '他口袋里装着她的照片。',
    en: 'He carries her picture in his pocket.',
    tw: '他口袋裡裝著她的照片。',
    ja: '彼は奥さんの写真を持ち歩いている。',
    ko: '그는 주머니에 아내 사진을 넣고 다녀.',
    de: 'Er trägt ihr Bild in der Tasche.',
  },
  late: {
    zh: '他又走错门啦。',
    en: 'Wrong door again.',
    tw: '他又走錯門啦。',
    ja: 'また部屋を間違えてる。',
    ko: '또 남의 집 앞이네.',
    de: 'Wieder die falsche Tür.',
  },
  forgets: {
    zh: '听说他还忘了纪念日！',
    en: 'He forgot their anniversary, too!',
    tw: '聽說他還忘了紀念日！',
    ja: '記念日まで忘れたって！',
    ko: '기념일도 까먹었대!',
    de: 'Den Hochzeitstag vergaß er auch!',
  },
} satisfies LevelWords;
