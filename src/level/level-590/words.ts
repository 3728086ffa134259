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
    zh: '小鸡自己也出来了。',
    en: 'The chick got out alone, too.',
    tw: '小雞自己也出來了。',
    ja: 'ひよこも自分で出てきた。',
    ko: '병아리도 혼자 나왔어.',
    de: 'Das Küken kam auch allein heraus.',
  },
  hint: {
    zh: '他不需要你帮忙。',
    en: 'He needs no help at all.',
    tw: '他不需要你幫忙。',
    ja: '手助けはいらない。',
    ko: '도움은 필요 없대.',
    de: 'Er braucht keine Hilfe.',
  },
} satisfies LevelWords;
