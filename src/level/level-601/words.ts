import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '登天梯上天堂',
    en: 'Get him up to the clouds.',
    tw: '登天梯上天堂',
    ja: '雲の上まで登らせて。',
    ko: '구름 위까지 올려 보내 줘.',
    de: 'Bring ihn hinauf zu den Wolken.',
  },
  win: {
    zh: '鸡妈妈谢谢你。',
    en: 'The hen says thank you.',
    tw: '雞媽媽謝謝你。',
    ja: 'めんどりが感謝している。',
    ko: '어미 닭이 고맙대.',
    de: 'Die Henne bedankt sich.',
  },
  hint: {
    zh: '他不需要你帮忙。',
    en: 'He needs no help at all.',
    tw: '他不需要你幫忙。',
    ja: '手助けはいらない。',
    ko: '도움은 필요 없대.',
    de: 'Er braucht keine Hilfe.',
  },
  prize: {
    zh: '砸金蛋获大奖',
    en: 'Crack the egg and win!',
    tw: '砸金蛋獲大獎',
    ja: '金の卵を割って大当たり！',
    ko: '황금알 깨고 대박!',
    de: 'Schlag das Ei auf und gewinn!',
  },
} satisfies LevelWords;
