/*
 * Joins the shared giraffe prompt and the `follows` hint with a win line of its own, about a
 * scarf.
 */
import giraffeWords from '../../component/giraffe/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: giraffeWords.prompt,
  win: {
    zh: '围巾得买长一点。',
    en: 'It will need a longer scarf.',
    tw: '圍巾得買長一點。',
    ja: 'マフラーも長いのがいる。',
    ko: '목도리도 긴 걸 사야겠네.',
    de: 'Jetzt braucht sie einen längeren Schal.',
  },
  hint: giraffeWords.follows,
} satisfies LevelWords;
