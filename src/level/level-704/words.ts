/*
 * The complaint, the hint, the win line and the button's text in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The prefab reads words.order.zh for the button, so order has to stay; satisfies keeps it a known
 * key.
 */
export default {
  prompt: {
    zh: '我好饿！',
    en: "I'm so hungry!",
    tw: '我好餓！',
    ja: 'おなかすいた！',
    ko: '배고파!',
    de: 'Hab ich einen Hunger!',
  },
  win: {
    zh: '会点菜也是厨艺。',
    en: 'Ordering is a kind of cooking.',
    tw: '會點菜也是廚藝。',
    ja: '注文も料理のうち。',
    ko: '주문도 요리 실력이다.',
    de: 'Bestellen ist auch eine Art zu kochen.',
  },
  hint: {
    zh: '家里什么都没有，外面呢？',
    en: 'Nothing at home. And elsewhere?',
    tw: '家裡什麼都沒有，外面呢？',
    ja: '家には何もない。外には？',
    ko: '집엔 아무것도 없네. 밖에는?',
    de: 'Zu Hause gibt es nichts. Und anderswo?',
  },
  order: {
    zh: '下 单',
    en: 'Order',
    tw: '下 單',
    ja: '注文',
    ko: '주문',
    de: 'Bestellen',
  },
} satisfies LevelWords;
