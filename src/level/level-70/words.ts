/*
 * Holds what is said in level 70, in six languages: the question, the hint and the line for the
 * win, and beside them two rival claims to the husband.
 */
import type { LevelWords } from '../../language/text';

/**
 * satisfies checks the object without widening its type, so mine and ours stay known keys for
 * whoever imports it.
 */
export default {
  prompt: {
    zh: '谁是他老婆？',
    en: 'Who is his wife?',
    tw: '誰是他老婆？',
    ja: '彼の奥さんはだれ？',
    ko: '누가 그의 아내일까?',
    de: 'Wer ist seine Frau?',
  },
  win: {
    zh: '证藏得住，老公藏不住。',
    en: "A certificate in your handbag doesn't make it yours.",
    tw: '證書藏得住，老公藏不住。',
    ja: 'カバンに入れても、あなたの証明書にはなりません。',
    ko: '가방에 넣는다고 네 증명서가 되진 않아.',
    de: 'Eine Urkunde in der Handtasche macht noch keine Ehe.',
  },
  hint: {
    zh: '有人把红本本藏起来了。',
    en: 'Somebody is hiding a little red booklet.',
    tw: '有人把紅本本藏起來了。',
    ja: 'だれかが赤い手帳を隠している。',
    ko: '누군가 빨간 수첩을 숨겼어.',
    de: 'Jemand versteckt ein rotes Büchlein.',
  },
  mine: {
    zh: '这是我老公！',
    en: "That's my husband!",
    tw: '這是我老公！',
    ja: 'うちの夫です！',
    ko: '내 남편이야!',
    de: 'Das ist mein Mann!',
  },
  ours: {
    zh: '我们是夫妻！',
    en: "No! He's mine!",
    tw: '我們是夫妻！',
    ja: '夫婦なのは私たち！',
    ko: '우리가 부부야!',
    de: 'Nein, wir sind verheiratet!',
  },
} satisfies LevelWords;
