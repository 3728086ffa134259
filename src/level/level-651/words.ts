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
    zh: '围巾得买长一点。',
    en: 'It will need a longer scarf.',
    tw: '圍巾得買長一點。',
    ja: 'マフラーも長いのがいる。',
    ko: '목도리도 긴 걸 사야겠네.',
    de: 'Jetzt braucht sie einen längeren Schal.',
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
