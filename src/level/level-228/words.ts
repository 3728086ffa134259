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
    zh: '左右移动去接。有一样可不是吃的，让它掉吧。',
    en: 'Slide to catch what falls. One thing is no food: let it drop.',
    tw: '左右移動去接。有一樣可不是吃的，讓它掉吧。',
    ja: '左右に動いて受け止めよう。食べ物じゃない物は、落としてしまおう。',
    ko: '좌우로 움직여 받아. 먹는 게 아닌 하나는 그냥 떨어뜨려.',
    de: 'Fang auf, was fällt. Eins davon isst man nicht: Lass es fallen.',
  },
} satisfies LevelWords;
