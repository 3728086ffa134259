/*
 * Holds the texts of level 146: the shared sorting task, and its own closing line, hint and names
 * for the two sides.
 */
import cardSortingWords from '../../component/card-sorting/words';
import type { LevelWords } from '../../language/text';

/**
 * The prefab puts sinks on the left and floats on the right. The hint names the four things that
 * sink, so it has to match the left list there in every language.
 */
export default {
  prompt: cardSortingWords.prompt,
  win: {
    zh: '十万吨的船浮着。硬币想不通。',
    en: 'A hundred thousand tons, and it floats. The coin is baffled.',
    tw: '十萬噸的船浮著。硬幣想不通。',
    ja: '10万トンが浮いている。コインは納得いかない。',
    ko: '10만 톤이 떠 있다. 동전은 이해가 안 간다.',
    de: 'Hunderttausend Tonnen, und es schwimmt. Die Münze ist ratlos.',
  },
  hint: {
    zh: '会沉的：硬币、钥匙、勺子、宝石。其他的都浮着，西瓜也是。',
    en: 'Coin, key, spoon and gem sink. The rest floats, even the melon.',
    tw: '會沉的：硬幣、鑰匙、湯匙、寶石。其他的都浮著，西瓜也是。',
    ja: '沈むのは、コイン、かぎ、スプーン、宝石。ほかは浮く。スイカもね。',
    ko: '가라앉는 건 동전, 열쇠, 숟가락, 보석. 나머지는 떠. 수박도.',
    de: 'Münze, Schlüssel, Löffel und Edelstein sinken. Der Rest schwimmt, sogar die Melone.',
  },
  floats: {
    zh: '浮起来',
    en: 'Floats',
    tw: '浮起來',
    ja: '浮く',
    ko: '뜬다',
    de: 'Schwimmt',
  },
  sinks: {
    zh: '沉下去',
    en: 'Sinks',
    tw: '沉下去',
    ja: '沈む',
    ko: '가라앉는다',
    de: 'Geht unter',
  },
} satisfies LevelWords;
