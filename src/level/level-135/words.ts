/*
 * Supplies the level's texts in six languages, with the prompt shared with the other klotski
 * levels.
 */
import klotskiWords from '../../component/klotski/words';
import type { LevelWords } from '../../language/text';

/**
 * The hint rests on the pieces' drawings: the vehicles point along their cells, so forwards and
 * backwards are their only ways.
 */
export default {
  prompt: klotskiWords.prompt,
  win: {
    zh: '滑板不用找停车位。',
    en: 'A skateboard never needs a parking space.',
    tw: '滑板不用找停車位。',
    ja: 'スケボーに駐車場はいらない。',
    ko: '스케이트보드는 주차 걱정이 없다.',
    de: 'Ein Skateboard braucht nie einen Parkplatz.',
  },
  hint: {
    zh: '车只会前进和后退。有时先倒车，才能前进。',
    en: 'Cars only go forwards and backwards. Sometimes backwards comes first.',
    tw: '車只會前進和後退。有時先倒車，才能前進。',
    ja: '車は前か後ろだけ。まずバックが正解のことも。',
    ko: '차는 앞뒤로만 가. 때로는 후진이 먼저야.',
    de: 'Autos fahren nur vor und zurück. Manchmal zuerst zurück.',
  },
} satisfies LevelWords;
