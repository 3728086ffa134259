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
    zh: '那根头发是画上去的。',
    en: 'That hair was only painted.',
    tw: '那根頭髮是畫上去的。',
    ja: 'あの髪の毛は絵だった。',
    ko: '그 머리카락은 그림이었어.',
    de: 'Das Haar war nur gemalt.',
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
