/*
 * Holds what this level says in six languages: the prompt that sets the task, a line for the win
 * and a hint. `satisfies` has the compiler check the shape against LevelWords while the object
 * keeps its own inferred type.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '擦干净泡沫，再涂防晒霜。',
    en: 'Wipe off the foam, then put on sun cream.',
    tw: '擦乾淨泡沫，再塗防曬霜。',
    ja: '泡をふいて、日焼け止めをぬろう。',
    ko: '거품을 닦고, 선크림을 발라 줘.',
    de: 'Erst den Schaum abwischen, dann Sonnencreme drauf.',
  },
  win: {
    zh: '晒黑可以，晒成培根不行。',
    en: 'A tan is fine. Bacon is not.',
    tw: '曬黑可以，曬成培根不行。',
    ja: '小麦色はいいけど、ベーコンはごめんだ。',
    ko: '태닝은 좋지만 베이컨은 곤란하다.',
    de: 'Braun werden, ja. Speck werden, nein.',
  },
  hint: {
    zh: '防晒霜涂在泡沫上，只会更滑。',
    en: 'Cream on foam only makes it slippery.',
    tw: '防曬霜塗在泡沫上，只會更滑。',
    ja: '泡の上にぬっても、つるつるすべるだけ。',
    ko: '거품 위에 크림을 바르면 미끄럽기만 해.',
    de: 'Creme auf Schaum macht nur rutschig.',
  },
} satisfies LevelWords;
