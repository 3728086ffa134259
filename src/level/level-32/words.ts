import { friskingWithTwoWords } from '../../component/frisking';
import type { LevelWords } from '../../language/text';

export default {
  ...friskingWithTwoWords,
  win: {
    zh: '有一件是用来吓她自己的。',
    en: 'One of them only frightens herself.',
    tw: '有一件是用來嚇她自己的。',
    ja: 'ひとつは、自分がこわがるだけ。',
    ko: '하나는 자기만 무서워해.',
    de: 'Eins davon erschreckt nur sie selbst.',
  },
} satisfies LevelWords;
