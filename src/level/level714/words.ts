import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '找到没戴口罩的人！',
    en: 'Find the one without a mask!',
    tw: '找到沒戴口罩的人！',
    ja: 'マスクをしていない人は？',
    ko: '마스크를 안 쓴 사람을 찾아!',
    de: 'Finde den ohne Maske!',
  },
  win: {
    zh: '他说他在吹口哨。',
    en: 'He says he was only whistling.',
    tw: '他說他在吹口哨。',
    ja: '口笛をふいていただけだって。',
    ko: '휘파람을 불던 중이래.',
    de: 'Er sagt, er hat nur gepfiffen.',
  },
  hint: {
    zh: '他躲在第二排。',
    en: 'He hides in the second row.',
    tw: '他躲在第二排。',
    ja: '二列目にかくれている。',
    ko: '둘째 줄에 숨어 있어.',
    de: 'Er steckt in der zweiten Reihe.',
  },
} satisfies LevelWords;
