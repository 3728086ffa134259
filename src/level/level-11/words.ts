/*
 * Supplies the texts of the level with the cave painting in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint speaks of light and never of dragging, so the player still has to find out that the
 * light can be moved over the wall.
 */
export default {
  prompt: {
    zh: '完成下面的画作。',
    en: 'Complete the drawing.',
    tw: '完成下面的畫作。',
    ja: '下の絵を完成させよう。',
    ko: '아래 그림을 완성해.',
    de: 'Vervollständige die Zeichnung.',
  },
  win: {
    zh: '三万年前，自拍要画一个星期。',
    en: 'Thirty thousand years ago, a selfie took a week.',
    tw: '三萬年前，自拍要畫一個星期。',
    ja: '3万年前、自撮りには一週間かかった。',
    ko: '3만 년 전엔 셀카 한 장에 일주일이 걸렸다.',
    de: 'Vor 30 000 Jahren dauerte ein Selfie eine Woche.',
  },
  hint: {
    zh: '火光照到的地方，颜色还在。',
    en: 'Where the light falls, the paint is still there.',
    tw: '火光照到的地方，顏色還在。',
    ja: '光を当てれば、消えた色が見えてくる。',
    ko: '빛을 비추면 지워진 색이 보여.',
    de: 'Wo das Licht hinfällt, ist die Farbe noch da.',
  },
} satisfies LevelWords;
