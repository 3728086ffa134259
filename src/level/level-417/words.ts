/*
 * Gives the hand game its task, its closing line and its hint in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * Cape, belt and mask in the English closing line are pieces the prefab puts on her, so a change
 * of her gear touches these texts too.
 */
export default {
  prompt: {
    zh: '把女侠的装备全赢过来。',
    en: "Win all of the heroine's gear.",
    tw: '把女俠的裝備全贏過來。',
    ja: 'ヒロインの装備をぜんぶ勝ち取れ。',
    ko: '여전사의 장비를 모두 따내 봐.',
    de: 'Gewinne der Heldin die ganze Ausrüstung ab.',
  },
  win: {
    zh: '披风没了，作业还在。',
    en: 'No cape, no belt, no mask. Still has homework.',
    tw: '披風沒了，作業還在。',
    ja: 'マントはない。宿題はある。',
    ko: '망토는 없어도 숙제는 있다.',
    de: 'Kein Umhang, kein Gürtel. Hausaufgaben schon.',
  },
  hint: {
    zh: '输了一局也别停。',
    en: 'Lost a round? Keep going.',
    tw: '輸了一局也別停。',
    ja: '一回負けても続けよう。',
    ko: '한 판 져도 계속해.',
    de: 'Eine Runde verloren? Weiterspielen.',
  },
} satisfies LevelWords;
