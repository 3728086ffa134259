/*
 * Holds the question, the closing line and the hint of the cheque's level in six languages. The
 * hint asks about hands, because the number of fingers on the screen is what decides here.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '撕开支票。',
    en: 'Tear up the cheque.',
    tw: '撕開支票。',
    ja: '小切手をやぶって。',
    ko: '수표를 찢어.',
    de: 'Zerreiß den Scheck.',
  },
  win: {
    zh: '有钱，就是任性。',
    en: 'Now it is two halves of a fortune.',
    tw: '有錢，就是任性。',
    ja: '大金持ちも、これで半分ずつ。',
    ko: '이제 반반씩 부자.',
    de: 'Jetzt sind es zwei halbe Vermögen.',
  },
  hint: {
    zh: '平时你怎么撕纸？',
    en: 'How many hands do you need to tear paper?',
    tw: '平時你怎麼撕紙？',
    ja: '紙をやぶるとき、手はいくつ使う？',
    ko: '종이를 찢을 때 손이 몇 개 필요하지?',
    de: 'Wie viele Hände brauchst du, um Papier zu zerreißen?',
  },
} satisfies LevelWords;
