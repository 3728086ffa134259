/*
 * Holds the texts of the level in six languages. The hint speaks of grey because the unfinished
 * portrait is a greyed copy, and the winning line plays on the model being a mouse while the
 * canvas shows a lion.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '完成画作。',
    en: 'Complete the painting.',
    tw: '完成畫作。',
    ja: '絵を完成させよう。',
    ko: '그림을 완성해.',
    de: 'Vervollständige das Gemälde.',
  },
  win: {
    zh: '模特说：画得真像。',
    en: 'The model says it is a perfect likeness.',
    tw: '模特兒說：畫得真像。',
    ja: 'モデルいわく「そっくりだ」。',
    ko: '모델이 말했다. "똑같네."',
    de: 'Das Modell findet sich gut getroffen.',
  },
  hint: {
    zh: '拿起画笔，把灰色的地方涂上颜色。',
    en: 'Take the brush and go over everything grey.',
    tw: '拿起畫筆，把灰色的地方塗上顏色。',
    ja: '筆を持って、灰色のところをぬろう。',
    ko: '붓을 들고 회색 부분을 칠해 봐.',
    de: 'Nimm den Pinsel und fahr über alles, was grau ist.',
  },
} satisfies LevelWords;
