/*
 * Gives the level its prompt, win line and hint in six languages. The texts count on the scene:
 * four parts for the four guests, and two cuts for the two knives in prefab.ts, so a change there
 * must be carried over here.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '将披萨切成四等份。',
    en: 'Cut the pizza into four equal parts.',
    tw: '將披薩切成四等份。',
    ja: 'ピザを四等分して。',
    ko: '피자를 똑같이 넷으로 나눠 줘.',
    de: 'Schneide die Pizza in vier gleiche Teile.',
  },
  win: {
    zh: '一人一块。厨师没有。',
    en: 'A piece for everyone. Except the cook.',
    tw: '一人一塊。廚師沒有。',
    ja: 'ひとり一切れ。コックの分はなし。',
    ko: '한 사람에 한 조각. 요리사 몫은 없다.',
    de: 'Ein Stück für jeden. Außer für den Koch.',
  },
  hint: {
    zh: '两把刀，两刀。都从正中间过。',
    en: 'Two knives, two cuts. Both go through the middle.',
    tw: '兩把刀，兩刀。都從正中間過。',
    ja: 'ナイフは二本、切るのも二回。どちらも真ん中を通る。',
    ko: '칼 두 자루, 칼질 두 번. 둘 다 한가운데로.',
    de: 'Zwei Messer, zwei Schnitte. Beide gehen durch die Mitte.',
  },
} satisfies LevelWords;
