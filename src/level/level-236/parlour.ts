/*
 * Draws the cover and the ground for the chase in the parlour: a sofa's back with three cushions,
 * and a floor with a patterned rug. Both are 750 wide, and repeated parts are placed by index at
 * even steps.
 */
import { box, circle, drawn, line, oval, row, shade, shape, tint } from '../../look';

/**
 * Seams, buttons and highlights are shaded or tinted from this colour, so one change recolours the
 * whole sofa.
 */
const VELVET = '#d9705f';

/** The back of a sofa that takes up the whole room. */
export const sofaBack = drawn(
  'sofa-back',
  750,
  240,
  box(-40, 6, 830, 260, shade(VELVET), 60),
  row(
    3,
    (i) =>
      box(i * 250 + 5, 0, 240, 260, VELVET, 54) +
      box(i * 250 + 30, 12, 190, 17, tint(VELVET, 0.3), 9) +
      row(2, (j) =>
        row(
          3,
          (k) =>
            circle(i * 250 + 62 + k * 63, 76 + j * 62, 8, shade(VELVET)) +
            circle(i * 250 + 60 + k * 63, 73 + j * 62, 4, tint(VELVET, 0.2)),
        ),
      ),
  ),
);

const [RUG, EDGE] = ['#f3dfb4', '#5f8f8b'];
/**
 * `size` is half the width, and the height is 0.55 of the width. At 62 a rhomb is 124 wide, so
 * neighbours 150 apart leave 26 between them, and the row runs from 13 to 737, inside the strip.
 */
const rhomb = (x: number, y: number, size: number, colour: string): string =>
  shape(`M${x - size} ${y}L${x} ${y - size * 0.55}L${x + size} ${y}L${x} ${y + size * 0.55}Z`, colour);

/** The pattern lies inside the strip, so that one strip follows the other. */
export const rug = drawn(
  'rug',
  750,
  900,
  box(0, 0, 750, 900, '#b98a64'),
  box(0, 0, 750, 12, '#d3a77f'),
  row(6, (i) => box(i * 125, 34, 4, 30, '#a2754f')),
  box(0, 70, 750, 420, EDGE),
  box(0, 92, 750, 376, RUG),
  row(5, (i) => rhomb(75 + i * 150, 280, 62, '#e8a88f') + rhomb(75 + i * 150, 280, 36, EDGE)),
  row(10, (i) => oval(37 + i * 75, 128, 13, 8, EDGE) + oval(37 + i * 75, 432, 13, 8, EDGE)),
  line('M0 156H750M0 404H750', '#e8a88f', 7),
  row(25, (i) => line(`M${15 + i * 30} 494V516`, RUG, 7)),
);
