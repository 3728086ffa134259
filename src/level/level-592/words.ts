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
    zh: '他们还会再打的。',
    en: 'They will call again.',
    tw: '他們還會再打的。',
    ja: 'またかかってくるよ。',
    ko: '또 전화할 거야.',
    de: 'Die rufen wieder an.',
  },
  hint: {
    zh: '他不需要你帮忙。',
    en: 'He needs no help at all.',
    tw: '他不需要你幫忙。',
    ja: '手助けはいらない。',
    ko: '도움은 필요 없대.',
    de: 'Er braucht keine Hilfe.',
  },
  caller: {
    zh: '客服热线',
    en: 'Customer service',
    tw: '客服熱線',
    ja: 'お客さまセンター',
    ko: '고객 센터',
    de: 'Kundendienst',
  },
  calling: {
    zh: '来电……',
    en: 'Incoming call...',
    tw: '來電……',
    ja: '着信中…',
    ko: '전화가 왔어요…',
    de: 'Anruf ...',
  },
} satisfies LevelWords;
