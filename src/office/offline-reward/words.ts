import type { Text } from '../../language/text';

export default {
  welcome: {
    zh: '欢迎回来',
    en: 'Welcome back',
    tw: '歡迎回來',
    ja: 'おかえり',
    ko: '어서 와요',
    de: 'Willkommen zurück',
  },
  away: {
    zh: '你不在的时候，大家没偷懒：',
    en: 'You were away. We hardly napped:',
    tw: '你不在的時候，大家沒偷懶：',
    ja: '留守の間も、ほぼ働いていました：',
    ko: '안 계신 동안 거의 안 졸았어요:',
    de: 'Du warst weg. Wir haben kaum gedöst:',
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
