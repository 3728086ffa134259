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
    zh: '蟋蟀：你们忙，我先走了。',
    en: "The cricket says: don't mind me.",
    tw: '蟋蟀：你們忙，我先走了。',
    ja: 'コオロギ「どうぞごゆっくり」',
    ko: '귀뚜라미: 전 신경 쓰지 마세요.',
    de: 'Die Grille sagt: Lasst euch nicht stören.',
  },
  hint: {
    zh: '他们俩口味一样，手也一样快。',
    en: 'They like the same food, and neither is faster.',
    tw: '他們倆口味一樣，動作也一樣快。',
    ja: '好物は同じ。速さも同じ。',
    ko: '둘은 입맛도 같고 빠르기도 같아.',
    de: 'Sie mögen dasselbe, und keiner ist schneller.',
  },
} satisfies LevelWords;
