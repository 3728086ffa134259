import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '保护好人，惩罚坏人。',
    en: 'Protect the good, punish the bad.',
    tw: '保護好人，懲罰壞人。',
    ja: '善人を守り、悪人をこらしめろ。',
    ko: '착한 사람은 지키고 나쁜 사람은 혼내 줘.',
    de: 'Schütze die Gute, bestrafe den Bösen.',
  },
  win: {
    zh: '自己泼的颜料，自己洗。',
    en: 'Who throws paint gets to wear it.',
    tw: '自己潑的顏料，自己洗。',
    ja: '投げたペンキは、自分で洗ってね。',
    ko: '자기가 던진 물감은 자기가 씻기.',
    de: 'Wer mit Farbe wirft, darf sie tragen.',
  },
  hint: {
    zh: '光挡住不够，颜料弹还是会炸。能不能让它弹回去？',
    en: 'Shielding her is not enough, the paint still goes off. Could it bounce back?',
    tw: '光擋住不夠，顏料彈還是會炸。能不能讓它彈回去？',
    ja: '防ぐだけでは近くで破裂してしまう。はね返せないかな？',
    ko: '막기만 하면 옆에서 터져. 튕겨 돌려보낼 수 없을까?',
    de: 'Ein Schirm reicht nicht, die Farbe platzt trotzdem. Kann sie zurückprallen?',
  },
} satisfies LevelWords;
