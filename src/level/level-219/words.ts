/*
 * Holds the level's texts. Besides prompt, winning line and hint there is a wish, which prefab.ts
 * puts into the penguin's speech bubble.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint speaks of the gap on the right, so it holds only as long as the flakes drift in on that
 * side of the scene.
 */
export default {
  prompt: {
    zh: '帮它找到最想看的风景。',
    en: 'Find the view that suits him.',
    tw: '幫牠找到最想看的風景。',
    ja: 'この子にぴったりの景色を見つけよう。',
    ko: '이 녀석에게 어울리는 풍경을 찾아 줘.',
    de: 'Finde die Aussicht, die zu ihm passt.',
  },
  wish: {
    zh: '我要真的雪！',
    en: 'Real snow, please!',
    tw: '我要真的雪！',
    ja: '本物の雪がいいな！',
    ko: '진짜 눈이 좋아!',
    de: 'Echten Schnee, bitte!',
  },
  win: {
    zh: '空调？不，这叫老家。',
    en: "That's not air conditioning. That's home.",
    tw: '冷氣？不，這叫老家。',
    ja: 'エアコンじゃない。ふるさとだ。',
    ko: '에어컨이 아니다. 고향이다.',
    de: 'Das ist keine Klimaanlage. Das ist daheim.',
  },
  hint: {
    zh: '右边那条缝里，怎么会飘雪花？',
    en: 'Why is it snowing in through that gap?',
    tw: '右邊那條縫裡，怎麼會飄雪花？',
    ja: '右のすきまから、なぜか雪が入ってくる。',
    ko: '오른쪽 틈으로 왜 눈송이가 들어올까?',
    de: 'Warum schneit es rechts durch den Spalt?',
  },
} satisfies LevelWords;
