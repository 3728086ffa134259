/*
 * The level's three texts in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint names the nose because it belongs to the moon's middle piece, which the six others
 * surround; it would no longer help if the moon were cut differently.
 */
export default {
  prompt: {
    zh: '月亮碎了，快拼好。',
    en: 'Mend the moon.',
    tw: '月亮碎了，快拼好。',
    ja: '割れた月を元どおりに。',
    ko: '깨진 달을 다시 맞춰 줘.',
    de: 'Flicke den Mond.',
  },
  win: {
    zh: '这次跳过去了，月亮松了一口气。',
    en: 'Over it this time. The moon is relieved.',
    tw: '這次跳過去了，月亮鬆了一口氣。',
    ja: '今度は跳びこえた。月もひと安心。',
    ko: '이번엔 넘었다. 달도 안심했다.',
    de: 'Diesmal drüber. Der Mond ist erleichtert.',
  },
  hint: {
    zh: '先找到鼻子，其他的围着它拼。',
    en: 'Start with the nose. Everything else goes round it.',
    tw: '先找到鼻子，其他的圍著它拼。',
    ja: 'まず鼻。残りはその周りに。',
    ko: '코부터 찾고, 나머지는 그 둘레에.',
    de: 'Fang mit der Nase an. Alles andere gehört drum herum.',
  },
} satisfies LevelWords;
