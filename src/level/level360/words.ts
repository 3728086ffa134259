/*
 * Holds the request, the closing line and the hint of the level in six languages, in the shape
 * that LevelWords prescribes.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint only says that the chick won't come to the cage. A new wording should not give away
 * more than that.
 */
export default {
  prompt: {
    zh: '把小鸡抓进笼子。',
    en: 'Get the chick into the cage.',
    tw: '把小雞抓進籠子。',
    ja: 'ひよこをカゴに入れて。',
    ko: '병아리를 새장에 넣어 줘.',
    de: 'Bring das Küken in den Käfig.',
  },
  win: {
    zh: '包吃包住，它还不乐意。',
    en: 'Free food, free room. Still not happy.',
    tw: '包吃包住，牠還不樂意。',
    ja: '三食昼寝つきなのに、ご不満らしい。',
    ko: '숙식 제공인데도 불만이란다.',
    de: 'Kost und Logis frei. Und trotzdem beleidigt.',
  },
  hint: {
    zh: '小鸡忙着散步，没空去笼子那儿。',
    en: 'The chick is busy walking. It has no time to visit a cage.',
    tw: '小雞忙著散步，沒空去籠子那裡。',
    ja: 'ひよこは散歩中。カゴまで行くひまはない。',
    ko: '병아리는 산책 중이라 새장까지 갈 시간이 없어.',
    de: 'Das Küken geht spazieren. Für Besuche im Käfig hat es keine Zeit.',
  },
} satisfies LevelWords;
