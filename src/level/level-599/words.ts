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
    zh: '手机还开着。',
    en: 'The phone is still on.',
    tw: '手機還開著。',
    ja: '電源は入ったまま。',
    ko: '휴대폰은 아직 켜져 있어.',
    de: 'Das Handy ist noch an.',
  },
  hint: {
    zh: '他不需要你帮忙。',
    en: 'He needs no help at all.',
    tw: '他不需要你幫忙。',
    ja: '手助けはいらない。',
    ko: '도움은 필요 없대.',
    de: 'Er braucht keine Hilfe.',
  },
  slide: {
    zh: '滑动关机',
    en: 'Slide to power off',
    tw: '滑動關機',
    ja: 'スライドで電源オフ',
    ko: '밀어서 전원 끄기',
    de: 'Zum Ausschalten schieben',
  },
} satisfies LevelWords;
