/*
 * Reuses the shared odd-one-out texts; win stands after the spread, so this level's joke is the
 * one kept.
 */
import oddOneOutWords from '../../component/odd-one-out/words';
import type { LevelWords } from '../../language/text';

export default {
  ...oddOneOutWords,
  win: {
    zh: '它嗓子喊哑了。',
    en: 'That one has shouted itself hoarse.',
    tw: '它嗓子喊啞了。',
    ja: '叫びすぎて、声がかれた。',
    ko: '너무 외쳐서 목이 쉬었다.',
    de: 'Der hat sich heiser gebrüllt.',
  },
} satisfies LevelWords;
