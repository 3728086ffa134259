/*
 * Adds a win line about a sore throat to the shared giraffe prompt; the hint is `follows`, as in
 * level -651.
 */
import giraffeWords from '../../component/giraffe/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: giraffeWords.prompt,
  win: {
    zh: '感冒的话，嗓子要疼一星期。',
    en: 'A sore throat would take all week.',
    tw: '感冒的話，喉嚨要痛一星期。',
    ja: 'かぜをひいたら、のどだけで一週間。',
    ko: '목감기 걸리면 일주일이야.',
    de: 'Halsweh dauert jetzt eine Woche.',
  },
  hint: giraffeWords.follows,
} satisfies LevelWords;
