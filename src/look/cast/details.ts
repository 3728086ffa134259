/*
 * Draws what may lie on the front of a top, as strings of SVG markup. Each drawing takes the
 * build, the detail's colour and the shirt's colour and uses only those it needs; all share one
 * signature, so a caller can pick one by name and call it blindly. Heights count downwards from
 * `NECK`, and x = 0 is the middle of the body. Later pieces in a string lie over earlier ones, so
 * the order of the `+` matters.
 */
import { colours, shade } from '../colours';
import { box, circle, line, oval, row, shape } from '../shapes';
import { type Build, NECK } from './build';

type Drawing = (build: Build, colour: string, shirt: string) => string;

/**
 * The test looks at a stripe's upper edge: with a height of 100 those at 34, 60 and 86 get the
 * colour, and the fourth, at 112, gets `none` and stays unseen.
 */
const stripes: Drawing = ({ width, height }, colour) =>
  row(4, (i) => box(-width / 2, NECK + 34 + i * 26, width, 11, i * 26 + 34 < height ? colour : 'none'));

const buttons: Drawing = ({ height }, colour, shirt) =>
  line(`M0 ${NECK}V${NECK + height}`, shade(shirt), 4) +
  row(3, (i) => circle(8, NECK + 36 + i * 24, 4.5, colour));

const collar: Drawing = (_, colour) =>
  shape(`M-30 ${NECK}Q0 ${NECK + 30} 30 ${NECK}L24 ${NECK + 32}L0 ${NECK + 20}L-24 ${NECK + 32}Z`, colour);

/**
 * `collar` reads nothing but its colour, so the last argument has no effect here. The collar comes
 * first, for the knot to lie over it.
 */
const tie: Drawing = (build, colour) =>
  collar(build, colours.white, '') +
  shape(
    `M-7 ${NECK + 20}H7L5 ${NECK + 30}L12 ${NECK + 74}L0 ${NECK + 86}L-12 ${NECK + 74}L-5 ${NECK + 30}Z`,
    colour,
  );

const bow: Drawing = (_, colour) =>
  shape(
    `M0 ${NECK + 24}L-20 ${NECK + 14}V${NECK + 36}ZM0 ${NECK + 24}L20 ${NECK + 14}V${NECK + 36}Z`,
    colour,
  ) + circle(0, NECK + 25, 6, shade(colour));

/**
 * The shirt's colour serves as the cloth of the jacket; `colour` fills only the V at the neck. The
 * minus sign in `L-${...}` is plain text, so `width / 2 - 16` must not be negative, or the path
 * would hold two signs.
 */
const jacket: Drawing = ({ width, height }, colour, shirt) => {
  const bottom = NECK + height;
  return (
    shape(`M-26 ${NECK}H26L0 ${NECK + 62}Z`, colour) +
    shape(
      `M-26 ${NECK}L0 ${NECK + 62}L-${width / 2 - 16} ${NECK + 34}ZM26 ${NECK}L0 ${NECK + 62}L${width / 2 - 16} ${NECK + 34}Z`,
      shade(shirt),
    ) +
    line(`M0 ${NECK + 62}V${bottom}`, shade(shirt), 4)
  );
};

const apron: Drawing = ({ width, height }, colour) =>
  line(`M-26 ${NECK}L-24 ${NECK + 40}M26 ${NECK}L24 ${NECK + 40}`, colour, 8) +
  shape(
    `M-28 ${NECK + 32}H28V${NECK + 56}Q${width / 2 - 4} ${NECK + 60} ${width / 2 - 4} ${NECK + 76}V${NECK + height}H-${width / 2 - 4}V${NECK + 76}Q-${width / 2 - 4} ${NECK + 60} -28 ${NECK + 56}Z`,
    colour,
  ) +
  line(`M-16 ${NECK + height - 34}Q0 ${NECK + height - 22} 16 ${NECK + height - 34}`, shade(colour), 4);

/**
 * The lower part runs from -width to width, twice the build's width, so no side edge of it falls
 * within the body.
 */
const overalls: Drawing = ({ width, height }, colour) =>
  line(`M-30 ${NECK}L-24 ${NECK + 40}M30 ${NECK}L24 ${NECK + 40}`, colour, 11) +
  shape(`M-32 ${NECK + 32}H32V${NECK + 62}H${width}V${NECK + height}H-${width}V${NECK + 62}H-32Z`, colour) +
  circle(-25, NECK + 40, 5, colours.yellow) +
  circle(25, NECK + 40, 5, colours.yellow) +
  box(-15, NECK + 52, 30, 18, shade(colour), 6);

const scarf: Drawing = ({ width }, colour) =>
  shape(
    `M-${width / 2} ${NECK + 8}Q0 ${NECK + 44} ${width / 2} ${NECK + 8}V${NECK - 20}H-${width / 2}Z`,
    colour,
  ) + shape(`M8 ${NECK + 20}H34L38 ${NECK + 66}H12Z`, shade(colour));

const heart: Drawing = (_, colour) =>
  shape(
    `M0 ${NECK + 82}C-30 ${NECK + 62} -34 ${NECK + 36} -16 ${NECK + 36}Q-4 ${NECK + 36} 0 ${NECK + 48}Q4 ${NECK + 36} 16 ${NECK + 36}C34 ${NECK + 36} 30 ${NECK + 62} 0 ${NECK + 82}Z`,
    colour,
  );

const badge: Drawing = (build, colour, shirt) =>
  collar(build, shade(shirt), shirt) +
  buttons(build, colour, shirt) +
  shape(
    `M18 ${NECK + 34}L25 ${NECK + 38}L32 ${NECK + 34}Q36 ${NECK + 50} 25 ${NECK + 56}Q14 ${NECK + 50} 18 ${NECK + 34}Z`,
    colours.yellow,
  );

const belt: Drawing = ({ width, height }, colour) =>
  box(-width, NECK + height - 30, width * 2, 17, colour) +
  box(-12, NECK + height - 34, 24, 25, colours.yellow, 5) +
  box(-5, NECK + height - 27, 10, 11, colour, 2);

const bib: Drawing = (_, colour) => oval(0, NECK + 8, 34, 34, colour) + circle(0, NECK + 28, 6, colours.pink);

/** What may be on the front of a top. Its colour is `detailColour`. */
export const details = {
  plain: (() => '') as Drawing,
  stripes,
  buttons,
  collar,
  tie,
  bow,
  jacket,
  apron,
  overalls,
  scarf,
  heart,
  badge,
  belt,
  bib,
};

export type Detail = keyof typeof details;
