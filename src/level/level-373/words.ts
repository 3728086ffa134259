/*
 * Supplies the level's texts in six languages. Besides task, win line and hint there is sales,
 * which the prefab writes on the chart as a label. The label is only 150 wide at size 36, so that
 * word has to stay short.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '他的业绩一直下滑，帮帮他。',
    en: 'His sales keep falling. Help him.',
    tw: '他的業績一直下滑，幫幫他。',
    ja: '売り上げが下がる一方。助けてあげて。',
    ko: '실적이 계속 떨어져. 도와줘.',
    de: 'Seine Zahlen fallen und fallen. Hilf ihm.',
  },
  win: {
    zh: '业绩没变，看法变了。',
    en: 'Same sales. New point of view.',
    tw: '業績沒變，看法變了。',
    ja: '数字は同じ。見方が変わった。',
    ko: '실적은 그대로, 관점만 바꿨다.',
    de: 'Die Zahlen sind gleich. Nur der Blickwinkel ist neu.',
  },
  hint: {
    zh: '换个角度看这张图。',
    en: 'Look at the chart the other way up.',
    tw: '換個角度看這張圖。',
    ja: 'グラフを別の向きから見てみよう。',
    ko: '그래프를 뒤집어 생각해 봐.',
    de: 'Sieh das Diagramm mal andersherum.',
  },
  sales: { zh: '业绩', en: 'Sales', tw: '業績', ja: '売り上げ', ko: '실적', de: 'Umsatz' },
} satisfies LevelWords;
