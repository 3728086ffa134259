/*
 * Uses the giraffe prompt and the `rows` hint, as level -652 does, with a win line that warns the
 * planes.
 */
import giraffeWords from '../../component/giraffe/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: giraffeWords.prompt,
  win: {
    zh: '飞机请绕行。',
    en: 'Planes, please mind the giraffe.',
    tw: '飛機請繞行。',
    ja: '飛行機はよけてください。',
    ko: '비행기는 돌아가 주세요.',
    de: 'Flugzeuge bitte ausweichen.',
  },
  hint: giraffeWords.rows,
} satisfies LevelWords;
