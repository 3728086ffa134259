/*
 * Draws a fan in two pictures, so that the blades can turn while cage and pole stand still.
 */
import { at, box, circle, colours, drawn, line, row, shade, shape, tint } from '../../look';

/**
 * The blades' outlines stay within about 119 of the hub, less than half of this, so no turn cuts
 * them off.
 */
const SIZE = 250;
/**
 * The stand is 20 wider, which puts its middle at HALF + 10.
 */
const HALF = SIZE / 2;

/** The blades alone: they turn round their middle. */
export const blades = drawn(
  'blades',
  SIZE,
  SIZE,
  row(4, (i) =>
    at(
      HALF,
      HALF,
      shape(
        'M0 0C-16 -46 -52 -70 -38 -100C-16 -118 30 -104 34 -66C34 -40 14 -22 0 0Z',
        i % 2 ? colours.cool : tint(colours.cool, 0.3),
      ),
      1,
      i * 90,
    ),
  ),
  circle(HALF, HALF, 24, colours.go),
  circle(HALF - 6, HALF - 6, 8, tint(colours.go, 0.5)),
);

/** The cage behind the blades, on its pole. */
export const stand = drawn(
  'stand',
  SIZE + 20,
  SIZE + 90,
  box(HALF - 2, SIZE - 6, 24, 96, shade(colours.grey), 6),
  box(HALF + 1, SIZE - 6, 10, 96, colours.grey, 5),
  circle(HALF + 10, HALF + 10, HALF + 6, colours.steel),
  circle(HALF + 10, HALF + 10, HALF - 6, '#dff3fb'),
  row(6, (i) => at(HALF + 10, HALF + 10, line(`M0 ${-HALF + 10}V${HALF - 10}`, '#b9dcea', 4), 1, i * 30)),
);
