/*
 * Builds on the shared jigsaw words; the win line follows the spread, so this one is used.
 */
import jigsawWords from '../../component/jigsaw/words';
import type { LevelWords } from '../../language/text';

export default {
  ...jigsawWords,
  win: {
    zh: '车来了，别挤。',
    en: 'Here is the bus. No pushing.',
    tw: '車來了，別擠。',
    ja: 'バスが来た。押さないで。',
    ko: '버스 왔다. 밀지 마.',
    de: 'Der Bus ist da. Nicht drängeln.',
  },
} satisfies LevelWords;
