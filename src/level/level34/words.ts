/*
 * Holds the texts of Granny's level in six languages, with her refusal beside the usual three.
 * satisfies checks the shape but keeps the object's own type, so the prefab can read
 * words.refusal.zh directly.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '帮助奶奶过马路。',
    en: 'Help Granny cross the road.',
    tw: '幫奶奶過馬路。',
    ja: 'おばあちゃんを道の向こうへ。',
    ko: '할머니가 길을 건너게 도와줘.',
    de: 'Hilf Oma über die Straße.',
  },
  win: {
    zh: '奶奶没动，马路动了。',
    en: 'Granny never moved. The road did.',
    tw: '奶奶沒動，馬路動了。',
    ja: '動いたのは道のほうだった。',
    ko: '할머니는 가만히, 길이 움직였다.',
    de: 'Oma blieb stehen. Die Straße ging.',
  },
  hint: {
    zh: '奶奶走不动，那谁能动？',
    en: "If Granny can't move, what can?",
    tw: '奶奶走不動，那誰能動？',
    ja: 'おばあちゃんが動けないなら、何が動く？',
    ko: '할머니가 못 움직이면 뭐가 움직일까?',
    de: 'Wenn Oma nicht kann, was bewegt sich dann?',
  },
  refusal: {
    zh: '我一步也不走！',
    en: "I'm not moving an inch!",
    tw: '我一步也不走！',
    ja: '一歩も動かないよ！',
    ko: '난 한 발짝도 안 가!',
    de: 'Ich gehe keinen Schritt!',
  },
} satisfies LevelWords;
