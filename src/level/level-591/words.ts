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
    zh: '没人知道它是干什么的。',
    en: 'Nobody knows what it was for.',
    tw: '沒人知道它是幹什麼的。',
    ja: '何のボタンかはだれも知らない。',
    ko: '무슨 버튼인지 아무도 몰라.',
    de: 'Niemand weiß, wofür er war.',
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
