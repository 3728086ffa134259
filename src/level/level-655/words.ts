/*
 * Combines the shared giraffe prompt and the `follows` hint with a win line that asks how the moon
 * tastes.
 */
import giraffeWords from '../../component/giraffe/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: giraffeWords.prompt,
  win: {
    zh: '月亮是什么味道？',
    en: 'What does the moon taste like?',
    tw: '月亮是什麼味道？',
    ja: '月はどんな味？',
    ko: '달은 무슨 맛이야?',
    de: 'Wie schmeckt eigentlich der Mond?',
  },
  hint: giraffeWords.follows,
} satisfies LevelWords;
