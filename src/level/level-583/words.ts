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
    zh: '说到做到。',
    en: 'He kept his word.',
    tw: '說到做到。',
    ja: '言ったとおりだ。',
    ko: '말한 대로 해냈네.',
    de: 'Er hat Wort gehalten.',
  },
  hint: {
    zh: '他不需要你帮忙。',
    en: 'He needs no help at all.',
    tw: '他不需要你幫忙。',
    ja: '手助けはいらない。',
    ko: '도움은 필요 없대.',
    de: 'Er braucht keine Hilfe.',
  },
  shout: {
    zh: '谁也不能阻止我登上天堂',
    en: 'Nobody can stop me!',
    tw: '誰也不能阻止我登上天堂',
    ja: 'だれにも止められない！',
    ko: '아무도 날 막을 수 없어!',
    de: 'Mich hält niemand auf!',
  },
  start: {
    zh: '开始',
    en: 'Start',
    tw: '開始',
    ja: 'スタート',
    ko: '시작',
    de: 'Start',
  },
} satisfies LevelWords;
