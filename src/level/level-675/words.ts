/*
 * Gives the hedge level its prompt, winning line and hint in six languages. The winning lines are
 * jokes retold for each language, not translations, so they need not match; the hint asks for one
 * unbroken stroke.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '给刺猬画条路，别碰树篱。',
    en: 'Draw the hedgehog a way. Mind the hedge!',
    tw: '給刺蝟畫條路，別碰樹籬。',
    ja: 'ハリネズミに道を描こう。生け垣に注意！',
    ko: '고슴도치에게 길을 그려 줘. 울타리 조심!',
    de: 'Zeichne dem Igel den Weg. Nicht in die Hecke!',
  },
  win: {
    zh: '背着苹果回家啦。',
    en: 'Takeaway, hedgehog style.',
    tw: '背著蘋果回家啦。',
    ja: 'お持ち帰りは、背中で。',
    ko: '포장은 등에다.',
    de: 'Zum Mitnehmen, bitte. Einfach aufspießen.',
  },
  hint: {
    zh: '从刺猬开始，一笔画到苹果。',
    en: 'Start at the hedgehog and do not lift your finger before the apple.',
    tw: '從刺蝟開始，一筆畫到蘋果。',
    ja: 'ハリネズミからリンゴまで、指をはなさずに。',
    ko: '고슴도치에서 사과까지 손을 떼지 말고 그려.',
    de: 'Fang beim Igel an und setz erst beim Apfel wieder ab.',
  },
} satisfies LevelWords;
