/*
 * Supplies the level's texts in six languages, taking the prompt from the klotski component and
 * adding its own win line and hint.
 */
import klotskiWords from '../../component/klotski/words';
import type { LevelWords } from '../../language/text';

/**
 * `satisfies` checks the shape against `LevelWords` without widening the export's type to it.
 */
export default {
  prompt: klotskiWords.prompt,
  win: {
    zh: '满抽屉好吃的，它只想妈妈。',
    en: 'A drawer full of food, and all he wanted was his mum.',
    tw: '滿抽屜好吃的，牠只想媽媽。',
    ja: 'ごちそうの山より、お母さん。',
    ko: '먹을 게 가득해도 엄마가 최고.',
    de: 'Eine Schublade voll Essen, und sie wollte nur zu Mama.',
  },
  hint: {
    zh: '每样东西只能沿着自己的方向滑。先给挡路的腾地方。',
    en: 'Things slide only lengthwise. Make room for whatever is in the way.',
    tw: '每樣東西只能沿著自己的方向滑。先給擋路的騰地方。',
    ja: 'どれも長い向きにだけ滑る。邪魔なものに場所を作ろう。',
    ko: '모두 긴 쪽으로만 미끄러져. 길을 막은 것에게 자리를 내줘.',
    de: 'Alles gleitet nur der Länge nach. Mach Platz für das, was im Weg ist.',
  },
} satisfies LevelWords;
