/*
 * Takes the prompt from the shared sorting words, so a change there shows here as well, and adds
 * its own winning line and hint, which lead away from taste and towards the mouse.
 */
import sortingWords from '../../component/sorting/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: sortingWords.prompt,
  win: {
    zh: '老鼠：分得好，这边归我了。',
    en: 'Mouse: Well sorted. That half is mine.',
    tw: '老鼠：分得好，這邊歸我了。',
    ja: 'ネズミ「お見事。こっちは全部もらうね」',
    ko: '쥐: 잘 나눴네. 이쪽은 내 거.',
    de: 'Maus: Gut sortiert. Die Hälfte nehme ich.',
  },
  hint: {
    zh: '甜的咸的都不重要，问问老鼠。',
    en: 'Never mind sweet or salty. Ask the mouse.',
    tw: '甜的鹹的都不重要，問問老鼠。',
    ja: '甘いかしょっぱいかじゃない。ネズミに聞いて。',
    ko: '단맛 짠맛은 잊고 쥐에게 물어봐.',
    de: 'Süß oder salzig ist egal. Frag die Maus.',
  },
} satisfies LevelWords;
