/*
 * Draws the pieces of a river board and the leaf that serves as its vehicle. `swimmer` turns cells
 * into units and picks a drawing by index. Animals are drawn for one half and doubled by `both`,
 * which maps y to 96 - y, so anything passed to it is mirrored about y 48. Parts on that middle
 * line are drawn once, outside it.
 */
import type { Picture } from '../../engine';
import { at, box, circle, drawn, line, oval, row, shade, shape, tint } from '../../look';

// What floats in a warm river, from above, each 100 units high.

const both = (shapes: string): string => shapes + at(0, 96, shapes, '1 -1');

/**
 * The eye at y 32 gets its twin at 64. All x values are fixed for three cells, with the snout
 * ending at 296; `length` sets only the picture's width, so a shorter one would not shrink the
 * animal.
 */
const crocodile = (length: number, colour: string): Picture =>
  drawn(
    'crocodile',
    length,
    100,
    both(line('M120 26Q106 12 92 16M204 30Q196 12 180 14', shade(colour), 13)),
    shape(
      'M4 50Q50 26 104 22H200Q216 24 228 32L284 34Q296 36 296 50T284 66L228 68Q216 76 200 78H104Q50 74 4 50Z',
      shade(colour),
    ),
    shape(
      'M4 48Q50 24 104 19H200Q216 21 228 29L284 31Q296 33 296 47T284 62L228 64Q216 72 200 74H104Q50 70 4 48Z',
      colour,
    ),
    row(8, (i) => shape(`M${38 + i * 21} 38l14 9l-14 9Z`, tint(colour, 0.38))),
    both(
      circle(226, 32, 11, '#ffffff') +
        circle(229, 31, 5.5, '#2d2430') +
        circle(286, 41, 3.5, shade(shade(colour))),
    ),
    both(row(3, (i) => shape(`M${246 + i * 13} 31l5 -8l5 8Z`, '#ffffff'))),
  );

/**
 * The one drawing here that serves both lengths: the cut face and the ends of the bark lines are
 * measured from the right. The first bark line runs from 40 to 120 at length 200, and to 220 at
 * 300.
 */
const trunk = (length: number): Picture =>
  drawn(
    'trunk',
    length,
    100,
    line('M70 24L56 8', '#7b4f2c', 14),
    box(8, 20, length - 16, 68, '#7b4f2c', 26),
    box(8, 16, length - 16, 66, '#a87040', 26),
    row(3, (i) => line(`M${40 + i * 14} ${32 + i * 16}H${length - 80 + i * 8}`, '#8a5a33', 6)),
    oval(length - 30, 49, 20, 32, '#e9c793') +
      oval(length - 30, 49, 12, 21, '#c99a63') +
      oval(length - 30, 49, 5, 10, '#e9c793'),
    shape('M96 18Q104 0 124 4Q122 20 104 24Z', '#7ed36f'),
  );

/**
 * Fixed for two cells. The head starts at x 104 while the body ends at 140, so it must come later
 * to lie on top. `swimmer` passes no colour, so the default applies.
 */
const hippo = (length: number, colour = '#a58bb0'): Picture =>
  drawn(
    'hippo',
    length,
    100,
    box(10, 14, 130, 78, shade(colour), 38),
    box(10, 10, 130, 76, colour, 38),
    line('M12 48Q4 44 6 36', shade(colour), 7),
    both(circle(118, 20, 11, shade(colour)) + circle(118, 20, 5, '#f0a9bd')),
    box(104, 22, 88, 58, shade(colour), 27),
    box(104, 18, 88, 58, tint(colour, 0.22), 27),
    both(
      circle(134, 28, 9, '#ffffff') +
        circle(136, 28, 5, '#2d2430') +
        oval(178, 38, 4, 6, shade(shade(colour))),
    ),
    oval(62, 34, 30, 8, tint(colour, 0.3)),
  );

/**
 * Fixed for two cells. Legs, tail and head come before the shell, which covers their inner ends.
 */
const turtle = (length: number): Picture =>
  drawn(
    'turtle',
    length,
    100,
    both(line('M64 24Q50 8 36 12M132 24Q142 6 158 12', '#5f9c4e', 17)),
    line('M28 48H10', '#5f9c4e', 10),
    oval(164, 48, 28, 21, '#7dbb63'),
    both(circle(174, 39, 5, '#2d2430')),
    oval(94, 51, 66, 40, '#7a5a2c') + oval(94, 47, 66, 39, '#b98a45'),
    shape('M94 20L120 32V62L94 74L68 62V32Z', '#d9ad62'),
    both(line('M68 32L46 24M120 32L142 24', '#7a5a2c', 5)) + line('M94 20V10M94 74V84', '#7a5a2c', 5),
  );

/** Something that swims, two or three cells long. */
export function swimmer(length: number, index: number): Picture {
  const size = length * 100;
  // Long pieces at index 1, 4, 7 and so on are trunks; the rest are crocodiles, in one of two
  // greens by odd or even index.
  if (length > 2) return index % 3 === 1 ? trunk(size) : crocodile(size, index % 2 ? '#63a94f' : '#4f9e7c');
  // Index 2 is a trunk again, this time at 200 units.
  return [hippo, turtle, trunk][index % 3](size);
}

/** A water lily's leaf, to travel on. */
export const leaf =
  oval(100, 82, 94, 16, '#3d8f45') +
  oval(100, 78, 94, 15, '#6cc25c') +
  line('M100 78H184M100 78L150 68M100 78L40 70M100 78H24', '#8fd67a', 4);
