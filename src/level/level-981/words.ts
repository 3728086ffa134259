/*
 * Holds the prompt, the closing line and the hint in six languages. The hint about sliding holds
 * because the rules check the balls on every move of a finger, not only when it comes down.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '每个都按一下',
    en: 'Push them all',
    tw: '每個都按一下',
    ja: '全部押してみて',
    ko: '하나씩 다 눌러 봐',
    de: 'Drück sie alle',
  },
  win: {
    zh: '翻过来，又是新的。',
    en: 'And there is always another side.',
    tw: '翻過來，又是新的。',
    ja: '裏返せば、また新品。',
    ko: '뒤집으면 또 새것.',
    de: 'Und es gibt immer noch eine andere Seite.',
  },
  hint: {
    zh: '手指滑过去，一排都下去。',
    en: 'Slide along, and a whole row goes down.',
    tw: '手指滑過去，一排都下去。',
    ja: '指をすべらせると、一列へこむ。',
    ko: '쭉 쓸면 한 줄이 다 들어가.',
    de: 'Streich entlang, dann geht eine ganze Reihe unter.',
  },
} satisfies LevelWords;
