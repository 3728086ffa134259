/*
 * Draws the pieces for a board of desk things. `stationery` turns a length in cells into units,
 * picks a drawing by the piece's index and hands on the size. The drawings measure their
 * right-hand parts back from `length`, so the ends keep their shape while the middle stretches.
 */
import type { Picture } from '../../engine';
import { at, box, circle, drawn, line, row, shade, shape, tint } from '../../look';

// What lies about on a desk, from above, each 100 units high.

const PAINTS = ['#e8635c', '#5ac8fa', '#7ed36f', '#9b7ede', '#f0799f'];

/**
 * The body ends at 62 + length - 130 = length - 68, just where the point begins. The lead starts
 * 38 units along the 60-unit cone, whose upper edge has by then come down to 22 + 27 * 38 / 60 =
 * 39.1; its corners must stay on that slope.
 */
const pencil = (length: number, colour: string): Picture =>
  drawn(
    'pencil',
    length,
    100,
    box(8, 26, 40, 56, shade('#f0799f'), 14) + box(8, 22, 40, 54, '#f0799f', 14),
    box(36, 24, 26, 58, '#a7b0ba') + row(2, (i) => box(42 + i * 10, 24, 4, 58, '#7d8894')),
    box(62, 26, length - 130, 56, shade(colour)),
    box(62, 22, length - 130, 54, colour),
    box(62, 40, length - 130, 18, tint(colour, 0.35)),
    shape(`M${length - 68} 24L${length - 8} 52L${length - 68} 80Z`, '#d9a765'),
    shape(`M${length - 68} 22L${length - 8} 49L${length - 68} 76Z`, '#f7dfb5'),
    shape(`M${length - 30} 39.1L${length - 8} 49L${length - 30} 58.9Z`, '#3b4352'),
  );

/**
 * At length 300 there is room for floor(260 / 14) = 18 marks, from x 24 to 262. Marks 0, 5, 10 and
 * 15 are the long ones.
 */
const ruler = (length: number): Picture =>
  drawn(
    'ruler',
    length,
    100,
    box(6, 16, length - 12, 74, '#d98b1f', 10),
    box(6, 12, length - 12, 72, '#ffd25e', 10),
    row(Math.floor((length - 40) / 14), (i) => line(`M${24 + i * 14} 16v${i % 5 ? 16 : 28}`, '#8a5a33', 4)),
    circle(length - 30, 62, 9, '#d98b1f'),
  );

/**
 * The body runs 4 units into the tip, so no gap shows. At length 200 the label spans 48 to 112, 8
 * units clear of both dark bands.
 */
const crayon = (length: number, colour: string): Picture =>
  drawn(
    'crayon',
    length,
    100,
    shape(
      `M${length - 50} 28L${length - 12} 42Q${length - 4} 50 ${length - 12} 58L${length - 50} 76Z`,
      shade(colour),
    ),
    box(10, 22, length - 56, 66, shade(colour), 10),
    box(10, 17, length - 56, 64, colour, 10),
    row(2, (i) => box(28 + i * (length - 108), 17, 12, 64, '#3b4352')),
    box(48, 28, length - 136, 40, tint(colour, 0.55), 18),
  );

/**
 * The blue sleeve starts at x 62, so the white end shows to its left.
 */
const eraser = (length: number): Picture =>
  drawn(
    'eraser',
    length,
    100,
    box(10, 14, length - 20, 78, '#c9cfd8', 18),
    box(10, 10, length - 20, 74, '#ffffff', 18),
    shape(
      `M62 10H${length - 28}Q${length - 10} 10 ${length - 10} 28V66Q${length - 10} 84 ${length - 28} 84H62Z`,
      '#4a90d9',
    ),
    row(2, (i) => box(72 + i * 22, 10, 10, 74, '#ffffff')),
  );

/**
 * The bottle is drawn after the cap and overlaps it by 4 units, hiding the seam.
 */
const glue = (length: number): Picture =>
  drawn(
    'glue',
    length,
    100,
    box(length - 74, 14, 66, 78, '#c94f1d', 14) + box(length - 74, 10, 66, 74, '#ff7a45', 14),
    row(3, (i) => line(`M${length - 56 + i * 16} 22V72`, '#c94f1d', 5)),
    box(8, 20, length - 78, 66, '#c9cfd8', 12) + box(8, 16, length - 78, 64, '#ffffff', 12),
    at(66, 48, shape('M0 -22C16 -2 18 20 0 20S-16 -2 0 -22Z', '#5ac8fa')),
  );

/** Something to write, rub or measure with, two or three cells long. */
export function stationery(length: number, index: number): Picture {
  // The paints repeat after five pieces: index 5 has the colour of index 0.
  const [size, paint] = [length * 100, PAINTS[index % PAINTS.length]];
  // Among the long pieces, indexes 1, 4, 7 and so on become rulers.
  if (length > 2) return index % 3 === 1 ? ruler(size) : pencil(size, paint);
  // All three are called with a paint, but only `crayon` takes one.
  return [crayon, eraser, glue][index % 3](size, paint);
}
