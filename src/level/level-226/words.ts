/*
 * Holds the question, the win line and the hint for the mole, each in the same six languages. The
 * hint gives the condition of the catch: both other holes must be shut.
 */
import type { LevelWords } from '../../language/text';

/**
 * `satisfies` checks the shape and keeps the exact keys.
 */
export default {
  prompt: {
    zh: '再打地鼠！',
    en: 'Whack the mole again!',
    tw: '再打地鼠！',
    ja: 'もう一度、モグラをたたけ！',
    ko: '두더지를 또 잡아 봐!',
    de: 'Triff den Maulwurf noch mal!',
  },
  win: {
    zh: '三个出口，两个堵车。',
    en: 'Three exits, two of them closed for today.',
    tw: '三個出口，兩個塞車。',
    ja: '出口は三つ。うち二つは通行止め。',
    ko: '출구 셋 중 둘은 통행금지.',
    de: 'Drei Ausgänge, zwei davon gesperrt.',
  },
  hint: {
    zh: '三个洞是通的。另外两个要是堵上就好了……',
    en: 'All holes are joined. If only the other two were shut.',
    tw: '三個洞是通的。另外兩個要是堵上就好了……',
    ja: '穴は全部つながっている。残りの二つがふさがっていれば…',
    ko: '굴은 다 이어져 있어. 나머지 둘이 막혀 있다면…',
    de: 'Alle Löcher hängen zusammen. Wären die anderen zwei nur zu!',
  },
} satisfies LevelWords;
