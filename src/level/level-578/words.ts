/*
 * Texts of the fingernail level in six languages. The catch is "his own": at five a minute his ten
 * nails are done after two minutes, which is why most winning lines speak of the three minutes
 * left.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '他一分钟剪五个手指甲，五分钟给自己剪几个？',
    en: 'He trims five fingernails a minute. How many of his own in five minutes?',
    tw: '他一分鐘剪五個手指甲，五分鐘給自己剪幾個？',
    ja: '一分で手の爪を五枚切る。五分で自分の爪を何枚切れる？',
    ko: '1분에 손톱 다섯 개를 깎아. 5분이면 자기 손톱을 몇 개 깎을까?',
    de: 'Er schneidet fünf Fingernägel pro Minute. Wie viele eigene schafft er in fünf?',
  },
  win: {
    zh: '剩下三分钟，他在找工作。',
    en: 'He spent the rest looking for more hands.',
    tw: '剩下三分鐘，他在找工作。',
    ja: '残りの三分はひまだった。',
    ko: '남은 3분은 할 일이 없었어.',
    de: 'Drei Minuten hatte er frei.',
  },
  hint: {
    zh: '看看你自己的手。',
    en: 'Look at your own hands.',
    tw: '看看你自己的手。',
    ja: '自分の手を見てみて。',
    ko: '네 손을 봐.',
    de: 'Schau auf deine eigenen Hände.',
  },
} satisfies LevelWords;
