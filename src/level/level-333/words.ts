/*
 * Supplies the texts for 和. The win line turns grain, 禾, and mouth, 口, into food for everybody,
 * and from there into peace.
 */
import characterComposerWords from '../../component/character-composer/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: characterComposerWords.prompt,
  win: {
    zh: '人人有饭吃，天下就和。',
    en: 'It means peace: rice for every mouth.',
    tw: '人人有飯吃，天下就和。',
    ja: 'みんなの口に米、それが「和」。',
    ko: '입마다 쌀이 있으면 화목하다.',
    de: 'Es bedeutet „Frieden“: Reis für jeden Mund.',
  },
  hint: characterComposerWords.hint,
} satisfies LevelWords;
