/*
 * Holds the task, the win line, the hint and the swiping instruction in six languages. The prefab
 * puts `how` on its help label.
 */
import type { LevelWords } from '../../language/text';

/**
 * The added type only asks that `how` be there; `unknown` by itself sets no rule for the languages
 * inside it.
 */
export default {
  prompt: {
    zh: '组合小丑女。',
    en: 'Put the clown together.',
    tw: '組合小丑女。',
    ja: 'ピエロを完成させて。',
    ko: '광대를 완성해.',
    de: 'Setz die Clownin zusammen.',
  },
  win: {
    zh: '鞋子是四十八码，笑容是特大号。',
    en: 'Shoe size 48. Smile size XXL.',
    tw: '鞋子是四十八號，笑容是特大號。',
    ja: '靴は三十二センチ、笑顔は特大。',
    ko: '신발은 특대, 웃음은 초특대.',
    de: 'Schuhgröße 48, Lächelgröße XXL.',
  },
  hint: {
    zh: '头、身体和鞋，都要逗人笑。',
    en: 'Head, suit and shoes: all three have to be funny.',
    tw: '頭、身體和鞋，都要逗人笑。',
    ja: '頭も服も靴も、みんなおかしくなくちゃ。',
    ko: '머리, 옷, 신발 모두 웃겨야 해.',
    de: 'Kopf, Anzug, Schuhe: Alles muss komisch sein.',
  },
  how: {
    zh: '左右滑动，选择部件',
    en: 'Swipe left and right',
    tw: '左右滑動，選擇部件',
    ja: '左右にスワイプして選ぼう',
    ko: '좌우로 밀어서 골라',
    de: 'Wisch nach links und rechts',
  },
} satisfies LevelWords & { how: unknown };
