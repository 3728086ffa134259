/*
 * Takes the shared frisking texts and puts a win line of its own after them, so that it prevails.
 */
import friskingWords from '../../component/frisking/words';
import type { LevelWords } from '../../language/text';

export default {
  ...friskingWords.oneGlass,
  win: {
    zh: '里面还有一个，她也带了。',
    en: 'There is a smaller one inside. She is armed, too.',
    tw: '裡面還有一個，她也帶了。',
    ja: '中にもう一人。その子も持っていた。',
    ko: '안에 하나 더 있어. 걔도 무장했어.',
    de: 'Innen sitzt noch eine. Auch bewaffnet.',
  },
} satisfies LevelWords;
