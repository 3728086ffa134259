/*
 * Offers a choice between two cups, though the level crosses a tap on either. The hint therefore
 * speaks of water behind a cup, and leaves open which cup and what it drips from.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '在沙漠里，你选哪一杯？',
    en: 'In the desert: which cup do you take?',
    tw: '在沙漠裡，你選哪一杯？',
    ja: '砂漠で飲むならどっち？',
    ko: '사막에서 어느 컵을 고를래?',
    de: 'Welchen Becher nimmst du in der Wüste?',
  },
  win: {
    zh: '谁说只能选两杯？',
    en: 'Who said there were only two?',
    tw: '誰說只能選兩杯？',
    ja: '二つだけとは言っていない。',
    ko: '둘뿐이라고 누가 그랬어?',
    de: 'Wer sagt, dass es nur zwei gibt?',
  },
  hint: {
    zh: '杯子后面滴着水。',
    en: 'Something is dripping behind a cup.',
    tw: '杯子後面滴著水。',
    ja: 'コップの後ろで水の音がする。',
    ko: '컵 뒤에서 물이 떨어져.',
    de: 'Hinter einem Becher tropft es.',
  },
} satisfies LevelWords;
