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
    zh: '一个都没捏，厉害。',
    en: 'Not a single pop. Respect.',
    tw: '一個都沒捏，厲害。',
    ja: '一つもつぶさないとは、すごい。',
    ko: '하나도 안 터뜨리다니, 대단해.',
    de: 'Keine einzige Blase. Respekt.',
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
