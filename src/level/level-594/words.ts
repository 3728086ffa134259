/*
 * Provides the win line about the screen in six languages and borrows task and hint from the sky
 * ladder.
 */
import skyLadderWords from '../../component/sky-ladder/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: skyLadderWords.prompt,
  win: {
    zh: '屏幕好好的。',
    en: 'Your screen is fine.',
    tw: '螢幕好好的。',
    ja: '画面は割れていない。',
    ko: '화면은 멀쩡해.',
    de: 'Dein Bildschirm ist heil.',
  },
  hint: skyLadderWords.hint,
} satisfies LevelWords;
