/*
 * Draws the bandage strips, the open coffin, the sign that forbids touching and the bone emblem.
 * The strips come from one function that scales its outline to the width given, so wide and narrow
 * ones share the same slant and height. Extra shapes are laid over the linen, which is how the
 * strip with the eyes is made.
 */
import hand from 'noto:raised-hand';
import { box, circle, colours, drawn, line, oval, placed, row, shade, shape } from '../../look';

/**
 * Exported because the scene gives the pulled thread the same colour as the strips.
 */
export const LINEN = '#f8ecd0';

/** A strip of bandage, wound a little askew. */
const strip = (name: string, width: number, ...shapes: string[]) =>
  drawn(
    name,
    width,
    54,
    shape(`M6 8L${width - 4} 2L${width} 46L2 53Z`, LINEN),
    shape(`M2 53L${width} 46L${width - 1} 37L3 44Z`, shade(LINEN)),
    line(`M${width * 0.2} 18l${width * 0.3} -3`, '#ffffff', 4),
    ...shapes,
  );
/**
 * The pupil lies 4 right of the white's middle, so he squints to the right, where the scene puts
 * the guard.
 */
const eye = (x: number): string =>
  circle(x, 24, 14, '#ffffff') + circle(x + 4, 25, 7, '#2d2430') + circle(x + 6, 22, 2.5, '#ffffff');

export const wide = strip('linen-wide', 170);
export const narrow = strip('linen-narrow', 130);
/**
 * The eyes at 58 and 112 lie evenly about 85, the middle of the 170 wide strip. The dark slot is
 * drawn first, or it would cover them.
 */
export const slit = strip('linen-slit', 170, box(22, 8, 126, 32, '#4a3b52', 16), eye(58), eye(112));

/** An open coffin, painted inside, that stands upright. */
export const coffin = drawn(
  'coffin',
  300,
  530,
  oval(150, 516, 136, 13, 'rgba(0,0,0,.14)'),
  shape(
    'M150 0C220 0 232 50 234 96Q300 130 292 220L246 500Q244 516 226 516H74Q56 516 54 500L8 220Q0 130 66 96C68 50 80 0 150 0Z',
    '#d9a33a',
  ),
  shape(
    'M150 22C204 22 212 62 214 112Q274 140 268 220L226 490H74L32 220Q26 140 86 112C88 62 96 22 150 22Z',
    '#2f5f8f',
  ),
  shape(
    'M150 40C192 40 198 74 198 124Q250 148 246 220L210 476H90L54 220Q50 148 102 124C102 74 108 40 150 40Z',
    '#244a73',
  ),
  row(5, (i) =>
    line(`M${20 + i * 7} ${250 + i * 52}l18 -4M${280 - i * 7} ${250 + i * 52}l-18 -4`, '#fff0c2', 7),
  ),
);

/** Hands off. */
export const handsOff = drawn(
  'hands-off',
  150,
  150,
  circle(75, 78, 70, 'rgba(0,0,0,.13)'),
  circle(75, 73, 70, '#fffdf8'),
  placed(hand, 75, 76, 84),
  `<circle cx="75" cy="73" r="61" fill="none" stroke="${colours.red}" stroke-width="13"/>`,
  line('M33 31L117 115', colours.red, 13),
);

/**
 * A string of shapes and not a finished picture, since it is drawn onto the thief as his emblem.
 * It is centred near x 151, y 74.
 */
export const bone =
  line('M136 74H166', '#fff7e6', 10) +
  row(4, (i) => circle([134, 134, 168, 168][i], [68, 80, 68, 80][i], 7, '#fff7e6'));
