/*
 * Dresses one shared mouse hunt in three settings: a street at night, a classroom and a picnic. An
 * entry gives the background, the pictures standing about, the look of a spot and the look of the
 * lines. The rules of the hunt come from the shared component; the level id picks the entry here
 * and the matching words.
 */
import bellPepper from 'noto:bell-pepper';
import books from 'noto:books';
import croissant from 'noto:croissant';
import owl from 'noto:owl';
import raccoon from 'noto:raccoon';

import watermelon from 'noto:watermelon';
import type { LevelScene } from '../../component/level';
import { dots, type Hunt, mouseHunt, spotOf, track } from '../../component/pursuit';
import { picture } from '../../engine';
import { at, box, classroom, colours, line, meadow, night, oval, shade, tint } from '../../look';
import wordsOf from './words';

/** A manhole cover. */
const lid = spotOf(
  oval(0, 8, 68, 35, '#4d5663'),
  oval(0, 0, 68, 35, '#8b96a5'),
  oval(0, 0, 54, 27, '#aab4c1'),
  line('M-40 0H40M-32 -12H32M-32 12H32', '#8b96a5', 6),
);
/** A closed book. */
const book = spotOf(
  box(-64, -18, 128, 52, '#b7472f', 12),
  box(-56, 12, 116, 14, '#fff3d9', 4),
  box(-64, -30, 128, 46, colours.red, 12),
  box(-48, -20, 12, 28, colours.warm, 4),
  box(-16, -16, 56, 8, tint(colours.red, 0.5), 4),
);
/** A plate on the chequered cloth. */
const plate = spotOf(
  oval(0, 10, 68, 34, shade(colours.cool)),
  oval(0, 2, 68, 34, colours.cool),
  oval(0, 2, 52, 25, '#ffffff'),
  oval(0, 4, 40, 18, '#e9f4fa'),
);

/**
 * The order is that of the ids -687, -688 and -689, so a new entry belongs at the end.
 */
const hunts: readonly Hunt[] = [
  {
    place: night({ moon: true }),
    things: [picture('raccoon', raccoon, { x: 285, y: -520, width: 120 })],
    spot: lid,
    // Takes the path as a string and returns markup; what is added later lies on top, here the
    // light dots on the dark band.
    lines: (d) => line(d, '#6d7788', 44) + dots(d, '#e8edf5', 8, 30),
  },
  {
    place: classroom(),
    things: [
      picture('books', books, { x: -60, y: -540, width: 120 }),
      picture('owl', owl, { x: -260, y: 190, width: 130 }),
    ],
    spot: book,
    // The same path is drawn first 4 units lower in a darker colour, which gives the yellow band
    // an edge.
    lines: (d) => at(0, 4, line(d, '#b98c3c', 20)) + line(d, '#f5cf70', 20) + dots(d, '#8a5a33', 5, 18),
  },
  {
    place: meadow({ horizon: 280, grass: '#a5dc8a', trees: 'none', flowers: false }),
    things: [
      picture('croissant', croissant, { x: -285, y: -500, width: 100 }),
      picture('watermelon', watermelon, { x: 285, y: -490, width: 110 }),
      picture('pepper', bellPepper, { x: 290, y: 30, width: 80 }),
    ],
    spot: plate,
    // The shared track first makes a function for its colour and width, and that is then called
    // with the path.
    lines: (d) => track('#ffffff', 30)(d) + dots(d, colours.red, 16, 34),
  },
];

/**
 * The id is a string with a minus sign, and negating it gives a positive number: "-688" becomes
 * 688, and less 687 that is entry 1.
 */
export default (id: string): LevelScene => mouseHunt(Number(id), wordsOf(id), hunts[-id - 687]);
