import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '做个三明治吧。',
    en: 'Make a sandwich.',
    tw: '做個三明治吧。',
    ja: 'サンドイッチを作ろう。',
    ko: '샌드위치를 만들어 줘.',
    de: 'Mach ein Sandwich.',
  },
  win: {
    zh: '主厨建议：别放拖鞋。',
    en: 'The chef recommends: hold the flip-flop.',
    tw: '主廚建議：別放拖鞋。',
    ja: 'シェフのおすすめ：サンダル抜きで。',
    ko: '셰프의 추천: 슬리퍼는 빼고.',
    de: 'Der Koch empfiehlt: ohne Badelatsche.',
  },
  hint: {
    zh: '不是天上掉下来的都能吃。',
    en: 'Not everything that falls from the sky is food.',
    tw: '不是天上掉下來的都能吃。',
    ja: '空から降るもの全部が食べ物とは限らない。',
    ko: '하늘에서 떨어진다고 다 먹는 건 아니야.',
    de: 'Nicht alles, was vom Himmel fällt, kann man essen.',
  },
} satisfies LevelWords;
