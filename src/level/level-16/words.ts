/*
 * Holds the texts of the painting level in six languages; `satisfies` checks their shape and still
 * lets the scene read `title.zh` directly.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint sends the player to the window, where the orange lies at the start, and the win line
 * speaks of the night that fades in there.
 */
export default {
  prompt: {
    zh: '完成画作。',
    en: 'Complete the painting.',
    tw: '完成畫作。',
    ja: '絵を完成させよう。',
    ko: '그림을 완성해.',
    de: 'Vervollständige das Gemälde.',
  },
  win: {
    zh: '天黑了，果汁倒是很阳光。',
    en: "It's dark out now. The juice is pure sunshine.",
    tw: '天黑了，果汁倒是很陽光。',
    ja: '外は真っ暗。でもジュースはお日さまの味。',
    ko: '밖은 깜깜해졌지만 주스는 햇살 맛.',
    de: 'Draußen ist es jetzt dunkel. Der Saft schmeckt nach Sonne.',
  },
  hint: {
    zh: '还缺一个橙子？抬头看看天气。',
    en: 'One orange short? Look at the weather.',
    tw: '還缺一顆柳橙？抬頭看看天氣。',
    ja: 'オレンジが足りない？外のお天気を見てみて。',
    ko: '오렌지가 모자라? 바깥 날씨를 봐.',
    de: 'Eine Orange fehlt? Schau mal nach dem Wetter.',
  },
  title: {
    zh: '新鲜橙汁人人有份',
    en: 'Fresh juice for everyone',
    tw: '新鮮柳橙汁人人有份',
    ja: 'みんなのジュース',
    ko: '신선한 주스를 모두에게',
    de: 'Frischer Saft für alle',
  },
} satisfies LevelWords;
