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
    zh: '爬完给爸爸回个电话。',
    en: 'Do call your dad back now.',
    tw: '爬完給爸爸回個電話。',
    ja: 'お父さんにかけ直そう。',
    ko: '이제 아빠한테 전화해.',
    de: 'Ruf jetzt aber deinen Papa zurück.',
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
    zh: '老爸',
    en: 'Dad',
    tw: '老爸',
    ja: 'お父さん',
    ko: '아빠',
    de: 'Papa',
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
