import { picture } from '../../engine';
import { at, blend, box, colours, drawn, line, oval, row, scattered, shade, shape } from '../../look';

const WIDTH = 750;
const HEIGHT = 2000;

/** Nothing but air, all the way down. */
export const air = picture(
  'background',
  drawn(
    'air',
    WIDTH,
    HEIGHT,
    row(10, (i) => box(0, i * 200, WIDTH, 201, blend('#8fd0f5', '#e9f8ff', i / 9))),
    row(7, (i) =>
      at(
        Math.round(scattered(i) * 700),
        1180 + i * 96,
        oval(0, 0, 90, 20, 'rgba(255,255,255,.4)') + oval(40, -12, 44, 18, 'rgba(255,255,255,.4)'),
      ),
    ),
  ),
);

const ROCK = '#b98d62';

/** A ledge of rock with grass on top; its left end breaks off. */
const ledge = (y: number, left: number, depth: number): string =>
  shape(
    `M${left} ${y + 30}L${left + 22} ${y + 110}L${left + 8} ${y + 190}L${left + 34} ${y + depth}H420V${y}Z`,
    ROCK,
  ) +
  shape(
    `M${left} ${y + 30}L${left + 22} ${y + 110}L${left + 8} ${y + 190}L${left + 34} ${y + depth}H${left + 80}L${left + 56} ${y + 190}L${left + 72} ${y + 110}L${left + 60} ${y + 30}Z`,
    shade(ROCK),
  ) +
  row(3, (i) => line(`M${left + 130 + i * 84} ${y + 110 + (i % 2) * 36}h34`, shade(ROCK), 8)) +
  shape(
    `M${left - 16} ${y + 34}Q${left - 18} ${y - 4} ${left + 40} ${y - 8}Q200 ${y - 34} 420 ${y - 30}V${y + 62}` +
      `q-24 26 -48 0t-48 0t-48 0t-48 0t-48 0t-48 0Q${left + 20} ${y + 70} ${left - 16} ${y + 34}Z`,
    colours.meadow,
  );

/** Two ledges of a cliff: whoever can't fly stays on them. */
export const cliff = drawn('cliff', 420, 900, ledge(66, 44, 850), ledge(330, 24, 600));

export const patch = drawn('patch', 140, 36, oval(70, 18, 70, 18, shade(colours.meadow)));
