/*
 * Holds the texts for the hot, cold and wet chains and borrows the shared row hint of the
 * line-matching component.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

/**
 * Translations are free: zh and tw joke about catching a cold, the others about a bath.
 */
export default {
  prompt: {
    zh: '热的、冷的、湿的，分别连起来。',
    en: 'Hot, cold or wet? Join them.',
    tw: '熱的、冷的、濕的，分別連起來。',
    ja: '熱い、冷たい、ぬれる。つなごう。',
    ko: '뜨거운 것, 차가운 것, 젖는 것. 이어 봐.',
    de: 'Heiß, kalt oder nass? Verbinde.',
  },
  win: {
    zh: '忽冷忽热，小心感冒。',
    en: 'Just right for a bath.',
    tw: '忽冷忽熱，小心感冒。',
    ja: 'まぜればちょうどいいお風呂。',
    ko: '섞으면 딱 목욕물.',
    de: 'Zusammen gibt das ein Bad.',
  },
  hint: lineMatchingWords.rows,
} satisfies LevelWords;
