/*
 * Holds the task, the winning line and the hint of the level with the descending foot, in six
 * languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The prompt only warns of the step. The hint rules out stopping the foot, which is the tempting
 * drag in answer.ts, and points to what lies below it.
 */
export default {
  prompt: {
    zh: '一笔擦掉，小心脚下！',
    en: 'Rub it away in one stroke: mind his step!',
    tw: '一筆擦掉，小心腳下！',
    ja: 'ひと筆で消して。足もとに注意！',
    ko: '한 번에 지워 줘. 발밑 조심!',
    de: 'Ein Wisch, ohne abzusetzen: Vorsicht, wo er hintritt!',
  },
  win: {
    zh: '听说踩到会走运，可惜了。',
    en: 'They say it brings luck. He will manage without.',
    tw: '聽說踩到會走運，可惜了。',
    ja: '踏むと運がつくというけれど、なくていい。',
    ko: '밟으면 운이 좋다던데, 아쉽게 됐다.',
    de: 'Es soll ja Glück bringen. Es geht auch ohne.',
  },
  hint: {
    zh: '脚是停不下来的，地上的东西可以没有。',
    en: "The foot won't stop. What lies under it can go.",
    tw: '腳是停不下來的，地上的東西可以沒有。',
    ja: '足は止まらない。でも下にあるものは消せる。',
    ko: '발은 멈추지 않아. 밑에 있는 걸 치워야지.',
    de: 'Der Fuß hält nicht an. Aber was darunter liegt, kann weg.',
  },
} satisfies LevelWords;
