import type { LevelWords } from '../../language/text';

/** Who buys one in the next level, too, reads something new. */
const hints: readonly LevelWords['hint'][] = [
  {
    zh: '手对准小圆圈再点，一次只拔一根。别戳到脸。',
    en: 'Tap when the hand points at a ring. One at a time, and never in the face.',
    tw: '手對準小圓圈再點，一次只拔一根。別戳到臉。',
    ja: '手が小さな輪をさしたらタップ。一度に一本だけ。顔はつつかないで。',
    ko: '손이 작은 동그라미를 가리키면 탭해. 한 번에 하나씩, 얼굴은 찌르지 말고.',
    de: 'Tippe, wenn die Hand auf einen Ring zeigt. Eins nach dem anderen, und nie ins Gesicht.',
  },
  {
    zh: '手总是朝正中间戳。对准小圆圈再点。',
    en: 'The hand always jabs at the middle. Tap when it points at a ring.',
    tw: '手總是朝正中間戳。對準小圓圈再點。',
    ja: '手はいつも真ん中へ向かう。小さな輪をねらってタップ。',
    ko: '손은 늘 한가운데로 뻗어. 작은 고리를 겨눴을 때 탭해.',
    de: 'Die Hand sticht immer zur Mitte. Tipp, wenn sie auf einen Ring zeigt.',
  },
];

const texts: Record<string, Pick<LevelWords, 'prompt' | 'win'>> = {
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
  },
};

export default (id: string) => ({ ...texts[id], hint: hints[-id % hints.length] }) satisfies LevelWords;
