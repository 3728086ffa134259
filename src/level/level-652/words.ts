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
    zh: '树顶的叶子，你好。',
    en: 'Hello, treetops.',
    tw: '樹頂的葉子，你好。',
    ja: 'てっぺんの葉っぱ、こんにちは。',
    ko: '꼭대기 잎들아, 안녕.',
    de: 'Hallo, Baumkronen.',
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
