/*
 * Draws the kitchen floor, the crumbs on it and the golden frame that hangs around it at the end.
 * The pictures are made from row numbers and scattered values instead of being written out piece
 * by piece.
 */
import { box, circle, colours, drawn, row, scattered, shade, tint } from '../../look';

/**
 * Six tiles fill the width exactly: 6 * 125 = 750. Seventeen rows are needed because of the shift:
 * 17 * 125 - 88 = 2037 covers the height of 2000, while sixteen would end at 1912.
 */
const TILE = 125;
/** The question stands on whole tiles. */
const SHIFT = 88;
const [LIGHT, DARK] = ['#dff3ee', '#b5e0d6'];

/** The kitchen floor, looked down on. */
export const floor = drawn(
  'floor',
  750,
  2000,
  box(0, 0, 750, 2000, shade(DARK)),
  row(6 * 17, (i) => {
    const [column, line] = [i % 6, Math.floor(i / 6)];
    const colour = (column + line) % 2 ? DARK : LIGHT;
    return (
      box(column * TILE + 2, line * TILE - SHIFT + 2, TILE - 4, TILE - 4, colour, 7) +
      box(column * TILE + 10, line * TILE - SHIFT + 9, TILE - 40, 6, tint(colour, 0.5), 3)
    );
  }),
);

/**
 * The margin of 20 is wider than the largest crumb's radius of 10, so none is cut off at the edge.
 */
export const crumbs = drawn(
  'crumbs',
  640,
  700,
  row(34, (i) =>
    circle(
      20 + scattered(i, 2) * 600,
      20 + scattered(i, 5) * 660,
      4 + scattered(i) * 6,
      i % 3 ? '#d9a066' : '#f3c55b',
    ),
  ),
);

const [WIDE, HIGH, EDGE] = [740, 880, 34];
/**
 * The inner box leaves 6 at the top and sides but 10 at the bottom, which gives the bar a thicker
 * shadow below.
 */
const bar = (x: number, y: number, width: number, height: number): string =>
  box(x, y, width, height, shade(colours.warm), 10) +
  box(x + 6, y + 6, width - 12, height - 16, colours.yellow, 8);

/** For a floor that has become a painting. */
export const goldFrame = drawn(
  'gold-frame',
  WIDE,
  HIGH,
  bar(0, 0, EDGE, HIGH),
  bar(WIDE - EDGE, 0, EDGE, HIGH),
  bar(0, 0, WIDE, EDGE),
  bar(0, HIGH - EDGE, WIDE, EDGE),
  row(4, (i) => circle(i % 2 ? WIDE - 26 : 26, i < 2 ? 26 : HIGH - 26, 26, colours.warm)),
  row(4, (i) => circle(i % 2 ? WIDE - 26 : 26, i < 2 ? 26 : HIGH - 26, 14, colours.yellow)),
);
