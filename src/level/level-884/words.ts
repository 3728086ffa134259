/*
 * Holds the question, the closing line and the hint in six languages, and `tasty`, the caption
 * above the gauge. That caption has a box only 110 wide in the scene, so a translation has to stay
 * short.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '怎样让饭菜变美味？',
    en: 'How does this dinner get tasty?',
    tw: '怎樣讓飯菜變美味？',
    ja: 'どうすればごはんがおいしくなる？',
    ko: '어떻게 하면 밥이 맛있어질까?',
    de: 'Wie wird dieses Essen lecker?',
  },
  win: {
    zh: '动画片一开，西兰花都好吃。',
    en: 'With cartoons on, even broccoli is a treat.',
    tw: '卡通一開，花椰菜都好吃。',
    ja: 'アニメがあれば、ブロッコリーもごちそう。',
    ko: '만화만 있으면 브로콜리도 맛있다.',
    de: 'Mit Zeichentrick schmeckt sogar Brokkoli.',
  },
  hint: {
    zh: '少的不是盐。他在看哪儿？',
    en: "It isn't salt that's missing. Where is he looking?",
    tw: '少的不是鹽。他在看哪裡？',
    ja: '足りないのは塩じゃない。どこを見てる？',
    ko: '소금이 부족한 게 아니야. 어디를 보고 있지?',
    de: 'Es fehlt kein Salz. Wohin schaut er?',
  },
  tasty: {
    zh: '美味度',
    en: 'Yum',
    tw: '美味度',
    ja: 'おいしさ',
    ko: '맛',
    de: 'Lecker',
  },
} satisfies LevelWords;
