/*
 * Asks for the owl's colours without naming one. The prompt is about the owl and has to be
 * rewritten for another painting; the hint speaks only of the small picture and its colours, so it
 * can stay.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '给猫头鹰填上正确的颜色。',
    en: 'Give the owl its colours back.',
    tw: '給貓頭鷹填上正確的顏色。',
    ja: 'フクロウを元の色に戻して。',
    ko: '부엉이에게 제 색을 돌려줘.',
    de: 'Gib der Eule ihre Farben zurück.',
  },
  win: {
    zh: '它一夜没睡，就等着看结果。',
    en: 'It stayed up all night to see this.',
    tw: '牠一夜沒睡，就等著看結果。',
    ja: 'これが見たくて、ひと晩中起きていた。',
    ko: '이걸 보려고 밤을 새웠다.',
    de: 'Dafür war sie die ganze Nacht wach.',
  },
  hint: {
    zh: '小图告诉你每种颜色住在哪里。',
    en: 'The small picture shows where each colour lives.',
    tw: '小圖告訴你每種顏色住在哪裡。',
    ja: '小さな見本に、色の居場所が描いてある。',
    ko: '작은 그림에 색마다 제자리가 나와 있어.',
    de: 'Das kleine Bild zeigt, wo jede Farbe wohnt.',
  },
} satisfies LevelWords;
