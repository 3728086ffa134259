/*
 * Holds the texts of level 145. The task is the one shared by the card sorting levels; the closing
 * line, the hint and the names of the two sides are its own.
 */
import cardSortingWords from '../../component/card-sorting/words';
import type { LevelWords } from '../../language/text';

/**
 * The hint lists the left side by name, so a change to the things in the prefab needs a change
 * here in all six languages.
 */
export default {
  prompt: cardSortingWords.prompt,
  win: {
    zh: '企鹅已提出申诉。',
    en: 'The penguin has lodged a complaint.',
    tw: '企鵝已提出申訴。',
    ja: 'ペンギンは判定に不服だそうです。',
    ko: '펭귄이 이의를 제기했습니다.',
    de: 'Der Pinguin hat Beschwerde eingelegt.',
  },
  hint: {
    zh: '会飞的：蝙蝠、瓢虫、气球、火箭。其他的都留在地上。',
    en: 'Bat, ladybird, balloon and rocket fly. The others only dream of it.',
    tw: '會飛的：蝙蝠、瓢蟲、氣球、火箭。其他的都留在地上。',
    ja: '飛べるのは、コウモリ、テントウムシ、風船、ロケット。ほかはみんな地上組。',
    ko: '나는 건 박쥐, 무당벌레, 풍선, 로켓. 나머지는 다 땅에 남아.',
    de: 'Fledermaus, Marienkäfer, Ballon und Rakete fliegen. Die anderen träumen davon.',
  },
  flies: {
    zh: '会飞',
    en: 'Flies',
    tw: '會飛',
    ja: '飛べる',
    ko: '난다',
    de: 'Fliegt',
  },
  stays: {
    zh: '不会飞',
    en: "Doesn't fly",
    tw: '不會飛',
    ja: '飛べない',
    ko: '못 난다',
    de: 'Fliegt nicht',
  },
} satisfies LevelWords;
