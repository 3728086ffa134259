/*
 * Holds the level's texts in six languages: task, win line, hint and the lettering of the wax tin.
 */
import type { LevelWords } from '../../language/text';

/**
 * `satisfies` checks the entries without widening the type, so the prefab can read `words.wax.zh`
 * for its label.
 */
export default {
  prompt: {
    zh: '给车清洗并打蜡。',
    en: 'Wash and wax the car.',
    tw: '幫車子清洗並打蠟。',
    ja: '車を洗ってワックスをかけよう。',
    ko: '세차하고 왁스칠하기.',
    de: 'Wasche und wachse das Auto.',
  },
  win: {
    zh: '洗得这么亮，连鸟都看上了。',
    en: 'So shiny that even the birds noticed.',
    tw: '洗得這麼亮，連鳥都看上了。',
    ja: 'ピカピカすぎて、鳥にも気に入られた。',
    ko: '너무 반짝여서 새들도 알아봤다.',
    de: 'So sauber, dass es sogar den Vögeln auffiel.',
  },
  hint: {
    zh: '先冲水，再擦干，最后打蜡。',
    en: 'First rinse, then dry, then wax.',
    tw: '先沖水，再擦乾，最後打蠟。',
    ja: '水洗い、ふき取り、最後にワックス。',
    ko: '물로 씻고, 닦고, 마지막에 왁스.',
    de: 'Erst spülen, dann trocknen, dann wachsen.',
  },
  wax: { zh: '车蜡', en: 'WAX', tw: '車蠟', ja: 'ワックス', ko: '왁스', de: 'WACHS' },
} satisfies LevelWords;
