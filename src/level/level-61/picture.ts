/*
 * Draws the photo and cuts it into six pieces with crooked edges, two rows of three.
 */
import castle from 'noto:castle';
import dragon from 'noto:dragon';
import type { Outline } from '../../component/picture-puzzle';
import { box, drawn, line, placed } from '../../look';

const [WIDTH, HEIGHT] = [560, 480];

/** A photo from the holidays. */
export const photo = drawn(
  'photo',
  WIDTH,
  HEIGHT,
  box(0, 0, WIDTH, HEIGHT, '#ffffff', 10),
  box(14, 14, WIDTH - 28, HEIGHT - 28, '#bfe7fb', 6),
  box(14, 330, WIDTH - 28, HEIGHT - 344, '#9fd47e'),
  placed(castle, 250, 236, 330),
  placed(dragon, 446, 330, 170),
  line('M14 392Q160 350 300 400T546 396', '#86c064', 10),
);

// Where the wind has torn it: the corners of three rows and four columns.
const columns = [
  [0, 0, 0],
  [200, 172, 206],
  [366, 388, 350],
  [WIDTH, WIDTH, WIDTH],
];
/**
 * Indexed by row and then column, the other way round from `columns`, and holds the y values.
 */
const rows = [
  [0, 0, 0, 0],
  [238, 262, 216, 250],
  [HEIGHT, HEIGHT, HEIGHT, HEIGHT],
];
/**
 * Row 1, column 1 gives x 172 and y 262. Neighbouring pieces ask for the same corner, so their
 * edges fit without a gap.
 */
const corner = (row: number, column: number) => ({ x: columns[column][row], y: rows[row][column] });

/**
 * Each piece goes round from its upper left corner: the first is (0, 0), (200, 0), (172, 262), (0,
 * 238).
 */
export const outlines: Outline[] = [0, 1].flatMap((row) =>
  [0, 1, 2].map((column) => [
    corner(row, column),
    corner(row, column + 1),
    corner(row + 1, column + 1),
    corner(row + 1, column),
  ]),
);
