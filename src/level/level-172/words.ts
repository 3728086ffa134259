/*
 * Holds the task, the winning line and the hint in six languages, for prefab.ts to pass on to
 * level().
 */
import type { LevelWords } from '../../language/text';

/**
 * Each text carries the same six language keys; a new language needs its line in all three.
 */
export default {
  prompt: {
    zh: '爷爷的眼镜去哪儿了？',
    en: "Where are Grandpa's glasses?",
    tw: '爺爺的眼鏡去哪裡了？',
    ja: 'おじいちゃんのメガネはどこ？',
    ko: '할아버지 안경은 어디 갔을까?',
    de: 'Wo ist Opas Brille?',
  },
  win: {
    zh: '难怪那辆车看路看得那么清楚。',
    en: 'No wonder that bike could see so well.',
    tw: '難怪那輛車看路看得那麼清楚。',
    ja: 'どうりであの自転車、前がよく見えるわけだ。',
    ko: '어쩐지 저 자전거, 앞을 잘 보더라.',
    de: 'Kein Wunder, dass das Rad so gut sehen konnte.',
  },
  hint: {
    zh: '两个圆圈，不一定是轮子。',
    en: "Two circles aren't always wheels.",
    tw: '兩個圓圈，不一定是輪子。',
    ja: '丸が二つあっても、車輪とは限らない。',
    ko: '동그라미 두 개라고 다 바퀴는 아니야.',
    de: 'Zwei Kreise sind nicht immer Räder.',
  },
} satisfies LevelWords;
