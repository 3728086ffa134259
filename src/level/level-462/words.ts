/*
 * Gives the level's four texts in six languages, looked up first by purpose and then by language
 * code. The check against LevelWords happens at compile time and leaves the precise keys visible
 * to importers.
 */
import type { LevelWords } from '../../language/text';

/**
 * A caption of its own, `poster`, stands beside the three usual entries.
 */
export default {
  prompt: {
    zh: '想换个新发型。',
    en: 'He wants a new hairstyle.',
    tw: '想換個新髮型。',
    ja: '新しい髪型にしたい。',
    ko: '머리 스타일을 바꾸고 싶대.',
    de: 'Er möchte eine neue Frisur.',
  },
  win: {
    zh: '照着海报做，一模一样。',
    en: 'Exactly like the one on the poster.',
    tw: '照著海報做，一模一樣。',
    ja: 'ポスターそのままに仕上げました。',
    ko: '포스터랑 똑같이 해 드렸습니다.',
    de: 'Genau wie auf dem Plakat.',
  },
  hint: {
    zh: '他就想要海报上的那一款。',
    en: 'He wants the one on the poster. That very one.',
    tw: '他就想要海報上的那一款。',
    ja: 'ポスターのあれがいい。まさに、あれ。',
    ko: '포스터에 있는 바로 그 머리를 원해.',
    de: 'Er will die vom Plakat. Genau die.',
  },
  poster: {
    zh: '今年最潮',
    en: 'Style of the year',
    tw: '今年最潮',
    ja: '今年の流行',
    ko: '올해의 스타일',
    de: 'Trend des Jahres',
  },
} satisfies LevelWords;
