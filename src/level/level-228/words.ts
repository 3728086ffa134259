/*
 * Holds the request, the winning line and the hint in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint has to agree with the rules: every food layer must be caught, while the flip-flop,
 * third to fall, has to land on the table. Catching it starts the sandwich anew.
 */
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
    zh: '左右滑动，用面包接住吃的。拖鞋掉下来时，躲到旁边去。',
    en: 'Slide the bread under whatever is food. When the flip-flop falls, get out of its way.',
    tw: '左右滑動，用麵包接住吃的。拖鞋掉下來時，躲到旁邊去。',
    ja: '左右にすべらせて、パンで食べ物を受けよう。サンダルが来たら、横によけて。',
    ko: '좌우로 밀어 빵으로 음식을 받아. 슬리퍼가 떨어지면 옆으로 피해.',
    de: 'Schieb das Brot unter alles Essbare. Fällt die Badelatsche, geh ihr aus dem Weg.',
  },
} satisfies LevelWords;
