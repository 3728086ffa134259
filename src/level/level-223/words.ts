/*
 * Supplies the texts of one level as a plain table: first the occasion, then the language code,
 * then the string. Each entry carries the same six codes, so a lookup that works for one text
 * works for the others. Besides question, win line and hint, it holds three spoken lines of a
 * quarrel.
 */
import type { LevelWords } from '../../language/text';

/**
 * `satisfies` checks the table at compile time without widening it, so an importer still sees
 * exactly these keys.
 */
export default {
  prompt: {
    zh: '为什么不该和她吵架？',
    en: "Why shouldn't he argue with her?",
    tw: '為什麼不該和她吵架？',
    ja: 'なぜ彼女とケンカしてはいけない？',
    ko: '왜 여자 친구와 다투면 안 될까?',
    de: 'Warum sollte er nicht mit ihr streiten?',
  },
  win: {
    zh: '谁吵醒的，谁负责哄睡。',
    en: 'Whoever wakes it puts it back to bed.',
    tw: '誰吵醒的，誰負責哄睡。',
    ja: '起こした人が、寝かしつける決まり。',
    ko: '깨운 사람이 다시 재우기.',
    de: 'Wer es weckt, bringt es wieder ins Bett.',
  },
  hint: {
    zh: '等他们两个都说完，再把她肚子上的拉链往右拉。',
    en: 'Let both finish talking. Then pull the zip on her belly to the right.',
    tw: '等他們兩個都說完，再把她肚子上的拉鍊往右拉。',
    ja: '二匹とも言い終わったら、おなかのファスナーを右に引こう。',
    ko: '둘 다 말을 마치면, 배의 지퍼를 오른쪽으로 당겨.',
    de: 'Lass beide ausreden. Dann zieh den Reißverschluss an ihrem Bauch nach rechts.',
  },
  reproach: {
    zh: '你根本不懂 我的感受！',
    en: "You just don't get me!",
    tw: '你根本不懂 我的感受！',
    ja: '私の気持ち、全然わかってない！',
    ko: '넌 내 마음을 하나도 몰라!',
    de: 'Du verstehst mich einfach nicht!',
  },
  answer: {
    zh: '明明是你 无理取闹！',
    en: "You're the one making a fuss!",
    tw: '明明是你 無理取鬧！',
    ja: '騒いでるのはきみのほうだろ！',
    ko: '괜히 화내는 건 너잖아!',
    de: 'Du machst doch hier das Theater!',
  },
  apology: {
    zh: '老婆我错了,你别生气',
    en: "Sorry, darling. Don't be cross.",
    tw: '老婆我錯了,你別生氣',
    ja: 'ごめん、ぼくが悪かった。',
    ko: '여보, 내가 잘못했어.',
    de: 'Tut mir leid, Schatz. Sei nicht böse.',
  },
} satisfies LevelWords;
