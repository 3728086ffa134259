/*
 * Holds the texts of the three plucking levels in six languages and hands out one set by level id.
 * The same id picks the look in `prefab.ts`, so the two tables need the same keys.
 */
import type { LevelWords } from '../../language/text';

/**
 * The win lines lean on what `prefab.ts` shows at the end: the coconut beside the bowling picture
 * in -873, the cactus with the balloon in -874. Change a treat there and its line here has to
 * follow in all six languages. The hints carry the rule that costs players most, that an empty
 * ring is skin and hurts when poked, so they should stay in step with the rings drawn on
 * `circleLayer`.
 */
const texts: Record<string, LevelWords> = {
  '-872': {
    prompt: {
      zh: '帮它们拔光胡须。',
      en: 'Pluck their beards, root by root.',
      tw: '幫它們拔光鬍鬚。',
      ja: 'ひげ根をぜんぶ抜いてあげて。',
      ko: '수염뿌리를 모두 뽑아 줘.',
      de: 'Zupf ihnen alle Wurzeln aus.',
    },
    win: {
      zh: '这次流泪的是洋葱，笑出来的。',
      en: 'For once it was the onion that cried. With laughter.',
      tw: '這次流淚的是洋蔥，笑出來的。',
      ja: '今回泣いたのは玉ねぎ。笑いすぎて。',
      ko: '이번엔 양파가 울었다. 웃겨서.',
      de: 'Diesmal hat die Zwiebel geweint. Vor Lachen.',
    },
    hint: {
      zh: '手对准胡须再点。空的小圆圈别点，戳了会疼。',
      en: "Tap when the hand points at a hair, never at an empty ring: that's skin.",
      tw: '手對準鬍鬚再點。空的小圓圈別點，戳了會痛。',
      ja: '手がひげをさしたらタップ。抜いたあとの輪は素肌。つつくと痛い。',
      ko: '손이 수염을 가리키면 탭해. 빈 동그라미는 맨살이라 찌르면 아파.',
      de: 'Tippe, wenn die Hand auf eine Wurzel zeigt, nie auf einen leeren Ring: Das ist Haut.',
    },
  },
  '-873': {
    prompt: {
      zh: '帮水果们拔光毛。',
      en: 'Pluck the fruit until it is smooth.',
      tw: '幫水果們拔光毛。',
      ja: 'くだものの毛をぜんぶ抜いてあげて。',
      ko: '과일에 난 털을 모두 뽑아 줘.',
      de: 'Zupf das Obst glatt.',
    },
    win: {
      zh: '椰子现在可以冒充保龄球了。',
      en: 'The coconut now passes for a bowling ball.',
      tw: '椰子現在可以冒充保齡球了。',
      ja: 'ココナッツはボウリングの球のふりができる。',
      ko: '코코넛은 이제 볼링공인 척할 수 있다.',
      de: 'Die Kokosnuss geht jetzt als Bowlingkugel durch.',
    },
    hint: {
      zh: '手对准毛再点。空的小圆圈别去戳。',
      en: 'Tap when the hand points at a hair. An empty ring is bare skin.',
      tw: '手對準毛再點。空的小圓圈別去戳。',
      ja: '手が毛をさしたらタップ。空っぽの輪をつつくと痛い。',
      ko: '손이 털을 가리키면 탭해. 빈 고리는 찌르면 아파.',
      de: 'Tippe, wenn die Hand auf ein Haar zeigt. Ein leerer Ring ist Haut.',
    },
  },
  '-874': {
    prompt: {
      zh: '拔光它们的刺，它们想抱抱。',
      en: 'Pull out every thorn. They want a hug.',
      tw: '拔光它們的刺，它們想抱抱。',
      ja: 'トゲをぜんぶ抜いて。ハグしたいんだって。',
      ko: '가시를 모두 뽑아 줘. 안기고 싶대.',
      de: 'Zieh alle Stacheln. Sie wollen kuscheln.',
    },
    win: {
      zh: '仙人掌的第一个拥抱。气球没事。',
      en: 'Its very first hug. The balloon is fine.',
      tw: '仙人掌的第一個擁抱。氣球沒事。',
      ja: 'サボテン、初めてのハグ。風船は無事。',
      ko: '선인장의 첫 포옹. 풍선은 무사하다.',
      de: 'Die erste Umarmung. Dem Ballon geht es gut.',
    },
    hint: {
      zh: '手对准刺再点。空的小圆圈别点，戳了会疼。',
      en: 'Tap when the hand points at a thorn, never at an empty ring: that hurts.',
      tw: '手對準刺再點。空的小圓圈別點，戳了會痛。',
      ja: '手がトゲをさしたらタップ。抜いたあとの輪は素肌。つつくと痛い。',
      ko: '손이 가시를 가리키면 탭해. 빈 동그라미는 맨살이라 찌르면 아파.',
      de: 'Tippe, wenn die Hand auf einen Stachel zeigt. Ein leerer Ring ist Haut: Das tut weh.',
    },
  },
};

/**
 * The lookup does no checking of its own, and the return type promises a full set of texts, so
 * callers must pass one of the keys above, minus sign included.
 */
export default (id: string): LevelWords => texts[id];
