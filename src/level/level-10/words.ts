import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '月亮碎了，快拼好。',
    en: 'Mend the moon.',
    tw: '月亮碎了，快拼好。',
    ja: '割れた月を元どおりに。',
    ko: '깨진 달을 다시 맞춰라.',
    de: 'Flicke den Mond.',
  },
  win: {
    zh: '奶牛答应，下次跳高一点。',
    en: 'The cow promises to jump higher next time.',
    tw: '乳牛答應，下次跳高一點。',
    ja: '牛「次はもっと高く跳びます」',
    ko: '젖소는 다음엔 더 높이 뛰겠다고 약속했다.',
    de: 'Die Kuh verspricht, nächstes Mal höher zu springen.',
  },
  hint: {
    zh: '先找到鼻子，其他的围着它转。',
    en: 'Start with the nose. Everything else goes round it.',
    tw: '先找到鼻子，其他的圍著它轉。',
    ja: 'まず鼻。残りはその周りに。',
    ko: '코부터 찾고, 나머지는 그 둘레에.',
    de: 'Fang mit der Nase an. Alles andere gehört drum herum.',
  },
} satisfies LevelWords;
