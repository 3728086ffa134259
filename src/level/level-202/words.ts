/*
 * Holds the prompt, win message and hint of the toasting level in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint points at the empty middle without naming a bridge. The win text speaks of lemonade, so
 * it depends on what the glasses seem to hold.
 */
export default {
  prompt: {
    zh: '一起碰杯吧！',
    en: 'Cheers!',
    tw: '一起碰杯吧！',
    ja: 'みんなで乾杯！',
    ko: '다 같이 건배!',
    de: 'Stoßt an!',
  },
  win: {
    zh: '叮！柠檬水也要有仪式感。',
    en: 'Clink! Lemonade deserves a ceremony too.',
    tw: '叮！檸檬水也要有儀式感。',
    ja: 'チン！レモネードにも乾杯は必要。',
    ko: '짠! 레모네이드도 격식 있게.',
    de: 'Kling! Auch Limonade hat ihre Würde.',
  },
  hint: {
    zh: '两个杯子都往中间滑，中间却什么都没有。',
    en: 'Both glasses slide to the middle, but there is nothing in the middle.',
    tw: '兩個杯子都往中間滑，中間卻什麼都沒有。',
    ja: 'グラスは両方とも真ん中へすべる。でも真ん中には何もない。',
    ko: '두 잔 모두 가운데로 미끄러지는데, 가운데가 텅 비었어.',
    de: 'Beide Gläser rutschen zur Mitte. Nur ist da nichts.',
  },
} satisfies LevelWords;
