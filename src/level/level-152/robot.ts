import { at, circle, colours, drawn, row, shade, shape, tint } from '../../look';

const PETALS = [colours.red, colours.yellow, colours.fresh, colours.cool];

/** A pinwheel, such as clever robots wear on their heads. */
export const pinwheel = drawn(
  'pinwheel',
  150,
  150,
  row(4, (i) =>
    at(
      75,
      75,
      shape('M0 0L0 -70L44 -36Z', PETALS[i]) + shape('M0 0L0 -70L-14 -34Z', shade(PETALS[i])),
      1,
      i * 90,
    ),
  ),
  circle(75, 75, 12, colours.white),
);

/** A ring of dots that goes round while something loads. */
export const spinner = drawn(
  'spinner',
  120,
  120,
  row(8, (i) => at(60, 60, circle(0, -44, 6 + i * 0.9, tint(colours.blue, 0.8 - i * 0.11)), 1, i * 45)),
);
