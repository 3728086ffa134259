import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '接住所有脖子，让它快高长大！',
    en: 'Catch every piece and grow tall!',
    tw: '接住所有脖子，讓牠快高長大！',
    ja: '首を全部受けとめて、大きくなろう！',
    ko: '목을 다 받아서 쑥쑥 크자!',
    de: 'Fang alle Teile und werd groß!',
  },
  win: {
    zh: '飞机请绕行。',
    en: 'Planes, please mind the giraffe.',
    tw: '飛機請繞行。',
    ja: '飛行機はよけてください。',
    ko: '비행기는 돌아가 주세요.',
    de: 'Flugzeuge bitte ausweichen.',
  },
  hint: {
    zh: '先看下一节从哪儿掉。',
    en: 'Watch where the next one falls.',
    tw: '先看下一節從哪兒掉。',
    ja: '次がどこに落ちるか見よう。',
    ko: '다음이 어디로 떨어지는지 봐.',
    de: 'Schau, wo das nächste fällt.',
  },
} satisfies LevelWords;
