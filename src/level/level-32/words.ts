/*
 * Takes the shared texts for two glasses and adds its own win line.
 */
import friskingWords from '../../component/frisking/words';
import type { LevelWords } from '../../language/text';

/**
 * The win line follows the spread, so it replaces one of the same name.
 */
export default {
  ...friskingWords.twoGlasses,
  win: {
    zh: '其中一件，她自己最怕。',
    en: 'One of them frightens nobody but her.',
    tw: '其中一件，她自己最怕。',
    ja: 'ひとつは、本人がいちばんこわがる。',
    ko: '하나는 자기만 무서워해.',
    de: 'Eins davon erschreckt nur sie selbst.',
  },
} satisfies LevelWords;
