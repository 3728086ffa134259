/*
 * Holds the prompt, win and hint of level 195, each in the same six languages. The hint follows
 * the order that the rules demand: steer early, pass them all, then brake, as the stop button
 * isn't there any sooner.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '会议要迟到了！',
    en: 'Late for the meeting!',
    tw: '會議要遲到了！',
    ja: '会議に遅れる！',
    ko: '회의에 늦겠어!',
    de: 'Zu spät zur Besprechung!',
  },
  win: {
    zh: '会议改到明天了。',
    en: 'The meeting has been moved to tomorrow.',
    tw: '會議改到明天了。',
    ja: '会議はあしたに延期だって。',
    ko: '회의는 내일로 미뤄졌대.',
    de: 'Die Besprechung ist auf morgen verschoben.',
  },
  hint: {
    zh: '前面有车，就早点换到空的那边。全超过了，马上刹车。',
    en: 'Change to the free side in good time. Once you have passed them all, brake at once.',
    tw: '前面有車，就早點換到空的那邊。全超過了，馬上煞車。',
    ja: '前に車が見えたら、早めに空いている側へ。みんな追いこしたら、すぐブレーキ。',
    ko: '앞에 차가 보이면 미리 빈 쪽으로 옮겨. 다 추월하면 바로 브레이크.',
    de: 'Wechsle früh auf die freie Seite. Hast du alle überholt, brems sofort.',
  },
} satisfies LevelWords;
