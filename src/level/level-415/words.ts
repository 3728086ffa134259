import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '让青蛙先生和青蛙女士接吻。',
    en: 'Get the two frogs to kiss.',
    tw: '讓青蛙先生和青蛙女士接吻。',
    ja: 'カエルくんとカエルさんをキスさせて。',
    ko: '개구리 신사와 개구리 숙녀를 뽀뽀시켜 줘.',
    de: 'Bring Herrn und Frau Frosch dazu, sich zu küssen.',
  },
  win: {
    zh: '他们本来只想吃顿午饭。',
    en: 'They had only come for lunch.',
    tw: '他們本來只想吃頓午飯。',
    ja: '二人とも、ただお昼を食べに来ただけ。',
    ko: '둘 다 그냥 점심 먹으러 왔을 뿐인데.',
    de: 'Dabei wollten beide nur zu Mittag essen.',
  },
  hint: {
    zh: '他们俩口味一样，手也一样快。',
    en: 'They like the same food, and neither is faster.',
    tw: '他們倆口味一樣，動作也一樣快。',
    ja: '好物は同じ。速さも同じ。',
    ko: '둘은 입맛도 같고 빠르기도 같다.',
    de: 'Sie mögen dasselbe, und keiner ist schneller.',
  },
} satisfies LevelWords;
