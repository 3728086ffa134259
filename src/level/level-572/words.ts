/*
 * Holds the texts of level 572 in six languages. Next to the usual prompt, win and hint it has the
 * two labels beside the countdown and the two questions, one of which replaces the title when the
 * time is up.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint names twelve animals in all, so it has to change together with ALL in the level and in
 * the prefab. Level_572 reads cats.zh and dogs.zh in that order, and its titleIndex of 0 means
 * cats.
 */
export default {
  prompt: {
    zh: '记住这些动物。',
    en: 'Remember these animals.',
    tw: '記住這些動物。',
    ja: 'この動物たちを覚えて。',
    ko: '이 동물들을 기억해 둬.',
    de: 'Merk dir diese Tiere.',
  },
  win: {
    zh: '它们也在数你。',
    en: 'They were counting you, too.',
    tw: '牠們也在數你。',
    ja: 'みんなもきみを数えていた。',
    ko: '얘들도 너를 세고 있었어.',
    de: 'Sie haben auch dich gezählt.',
  },
  hint: {
    zh: '猫和狗一共十二只。只数猫就够了，剩下的都是狗。',
    en: 'There are twelve in all. Count only the cats: the rest are dogs.',
    tw: '貓和狗一共十二隻。只數貓就夠了，剩下的都是狗。',
    ja: '全部で十二匹。ネコだけ数えればいい。残りはみんなイヌ。',
    ko: '모두 열두 마리야. 고양이만 세. 나머지는 다 개야.',
    de: 'Zusammen sind es zwölf. Zähl nur die Katzen: Der Rest sind Hunde.',
  },
  look: {
    zh: '注意观察下方图片',
    en: 'Take a good look',
    tw: '注意觀察下方圖片',
    ja: '下の絵をよく見て',
    ko: '아래 그림을 잘 봐',
    de: 'Sieh genau hin',
  },
  seconds: { zh: '秒', en: 's', tw: '秒', ja: '秒', ko: '초', de: 's' },
  cats: {
    zh: '刚才总共有多少只猫？',
    en: 'How many cats were there?',
    tw: '剛才總共有多少隻貓？',
    ja: '猫は何匹いた？',
    ko: '고양이는 모두 몇 마리였지?',
    de: 'Wie viele Katzen waren es?',
  },
  dogs: {
    zh: '刚才总共有多少只狗？',
    en: 'How many dogs were there?',
    tw: '剛才總共有多少隻狗？',
    ja: '犬は何匹いた？',
    ko: '개는 모두 몇 마리였지?',
    de: 'Wie viele Hunde waren es?',
  },
} satisfies LevelWords;
