/*
 * Holds the texts of the page that pays for an absence, each in six languages. The view fills the
 * four places of `time` with days, hours, minutes and seconds, so a translation has to keep them
 * in that order.
 */
import type { Text } from '../../language/text';

/**
 * `satisfies` checks each entry but keeps the keys known, so a misspelt one doesn't compile.
 */
export default {
  welcome: {
    zh: '欢迎回来',
    en: 'Welcome back',
    tw: '歡迎回來',
    ja: 'おかえり',
    ko: '어서 와요',
    de: 'Willkommen zurück',
  },
  /** The time that it tells isn't how long the player was away: coffee makes it longer. */
  paid: {
    zh: '计薪时间，打盹也算。喝了咖啡算双倍：',
    en: 'Paid time, naps included. Coffee counts double:',
    tw: '計薪時間，打盹也算。喝了咖啡算雙倍：',
    ja: '給料の出る時間、昼寝込み。コーヒー中は2倍：',
    ko: '돈 받는 시간, 낮잠 포함. 커피 마시면 두 배:',
    de: 'Bezahlte Zeit samt Nickerchen. Kaffee zählt doppelt:',
  },
  time: {
    zh: '%d天%d时%d分%d秒',
    en: '%d d %d h %d min %d s',
    tw: '%d天%d時%d分%d秒',
    ja: '%d日%d時間%d分%d秒',
    ko: '%d일 %d시간 %d분 %d초',
    de: '%d T %d Std %d Min %d Sek',
  },
  collect: { zh: '收下', en: 'Collect', tw: '收下', ja: '受け取る', ko: '받기', de: 'Einsacken' },
  triple: {
    zh: '三倍收下',
    en: 'Collect x3',
    tw: '三倍收下',
    ja: '3倍受け取る',
    ko: '3배로 받기',
    de: 'Dreifach',
  },
} satisfies Record<string, Text>;
