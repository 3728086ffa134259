/*
 * Holds the texts of the hair level in six languages. Besides question, win line and hint there is
 * `tonic`, the name on the bottle; `satisfies` keeps that extra key visible to the prefab, which
 * prints its `zh` text.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '帮他植发。',
    en: 'He needs a hair transplant.',
    tw: '幫他植髮。',
    ja: '植毛してあげて。',
    ko: '머리카락을 심어 줘.',
    de: 'Er braucht neue Haare.',
  },
  win: {
    zh: '每周浇两次水，别忘了施肥。',
    en: 'Water twice a week. Mow in summer.',
    tw: '每週澆兩次水，別忘了施肥。',
    ja: '水やりは週2回。夏は草刈りも。',
    ko: '일주일에 두 번 물 주기. 여름엔 깎아 주기.',
    de: 'Zweimal die Woche gießen. Im Sommer mähen.',
  },
  hint: {
    zh: '跟种菜一样：播种、浇水，然后还缺点阳光……',
    en: 'Like gardening: seeds, water, and one thing more.',
    tw: '跟種菜一樣：播種、澆水，然後還缺點陽光……',
    ja: '野菜づくりと同じ。種、水、あとひとつは？',
    ko: '채소 키우기랑 똑같아. 씨앗, 물, 그리고 또 뭐가 필요하지?',
    de: 'Wie im Garten: Samen, Wasser, und was noch?',
  },
  tonic: { zh: '生发水', en: 'Tonic', tw: '生髮水', ja: '育毛剤', ko: '발모제', de: 'Tonic' },
} satisfies LevelWords;
