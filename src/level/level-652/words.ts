import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '接住脖子，不断变长。',
    en: 'Catch every piece and grow tall!',
    tw: '接住脖子，不斷變長。',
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
    zh: '有时一掉就是一长串。接完最后一节再走。',
    en: 'Some come in a long row. Stay until the last one is down.',
    tw: '有時一掉就是一長串。接完最後一節再走。',
    ja: '続けて何個も落ちてくる。最後の一つまで動かないで。',
    ko: '한 줄로 이어서 떨어지기도 해. 마지막까지 자리를 지켜.',
    de: 'Manchmal kommt eine ganze Reihe. Bleib, bis das letzte Teil da ist.',
  },
} satisfies LevelWords;
