/*
 * Adds a win line about the horns to the shared odd-one-out texts, replacing any win they bring
 * along.
 */
import oddOneOutWords from '../../component/odd-one-out/words';
import type { LevelWords } from '../../language/text';

export default {
  ...oddOneOutWords,
  win: {
    zh: '就它有角，还以为能混过去。',
    en: 'Who brought the horns?',
    tw: '就牠有角，還以為能混過去。',
    ja: '角があるのはだれ？',
    ko: '뿔은 누구 거야?',
    de: 'Wer hat die Hörner mitgebracht?',
  },
} satisfies LevelWords;
