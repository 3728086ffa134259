/*
 * Holds the texts of the rain level in six languages. Besides the task, the closing line and the
 * hint there is the sigh, which the prefab puts into the man's speech bubble. The hint points to
 * the price tag, the one visible sign that the hair comes off.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '别让他的头发淋湿。',
    en: 'Keep his hair dry.',
    tw: '別讓他的頭髮淋濕。',
    ja: '彼の髪をぬらさないで。',
    ko: '머리카락이 젖지 않게 해 줘.',
    de: 'Sein Haar soll trocken bleiben.',
  },
  sigh: {
    zh: '它总跟着我。',
    en: 'It follows me everywhere.',
    tw: '它總跟著我。',
    ja: 'ついてくる…',
    ko: '어딜 가든 따라와요.',
    de: 'Die folgt mir überallhin.',
  },
  win: {
    zh: '头发是干的。头，不是。',
    en: 'The hair is dry. The head is another matter.',
    tw: '頭髮是乾的。頭，不是。',
    ja: '髪は無事。頭は、まあ、ぬれた。',
    ko: '머리카락은 말짱하다. 머리는 젖었지만.',
    de: 'Das Haar ist trocken. Vom Kopf war nicht die Rede.',
  },
  hint: {
    zh: '他的头发，好像还挂着吊牌。',
    en: 'Is that a price tag in his hair?',
    tw: '他的頭髮，好像還掛著吊牌。',
    ja: '髪に値札がついているような…。',
    ko: '머리에 가격표가 달려 있는데?',
    de: 'Hängt da ein Preisschild in seinem Haar?',
  },
} satisfies LevelWords;
