/*
 * Draws the parts of a burger as separate pictures, from the bun on its plate to the upper half.
 * They share one trick: a darker shape lies a little lower beneath a lighter one and shows as its
 * thick edge. Later shapes cover earlier ones, so the dark one has to come first.
 */
import { box, colours, drawn, line, oval, row, shade, shape, tint } from '../../look';

/**
 * Used for both halves of the bun, which therefore change colour together.
 */
const CRUST = '#e9a04e';
const CRUMB = '#fbe0a8';

/** The lower half of the bun on its plate. */
export const plateWithBun = drawn(
  'plate-with-bun',
  300,
  104,
  oval(150, 84, 148, 20, '#c9d6e2'),
  oval(150, 78, 148, 19, colours.white),
  oval(150, 76, 112, 11, '#dfe8f0'),
  shape('M26 30H274V50Q268 80 226 80H74Q32 80 26 50Z', shade(CRUST)),
  shape('M26 30H274V42Q266 70 226 70H74Q34 70 26 42Z', CRUST),
  box(26, 18, 248, 24, CRUMB, 12),
);

/**
 * The dark box ends at 60 and the lighter one at 48, which leaves an edge of 12. The spots step
 * down by 9 and start again after three, at 16, 25 and 34.
 */
export const patty = drawn(
  'patty',
  280,
  62,
  box(4, 4, 272, 56, '#5f3320', 27),
  box(4, 2, 272, 46, '#86492c', 23),
  row(7, (i) => oval(34 + i * 35, 16 + (i % 3) * 9, 8, 4, '#a05f3c')),
);

/**
 * Both outlines have the same corners, so a change to one hanging tip has to be made in the other
 * as well.
 */
export const cheese = drawn(
  'cheese',
  284,
  64,
  shape('M14 8H270L244 22L206 62Q200 66 192 60L164 26H104L84 48Q78 52 72 46L40 24Z', shade(colours.yellow)),
  shape('M14 2H270L246 16L206 54Q200 58 192 52L164 18H104L84 40Q78 44 72 38L40 17Z', colours.yellow),
);

export const lettuce = drawn(
  'lettuce',
  300,
  58,
  shape(
    'M8 22Q10 6 40 8H260Q290 6 292 22Q286 52 262 40Q246 64 222 42Q204 62 180 42Q158 64 136 42Q112 62 90 42Q68 62 48 40Q18 52 8 22Z',
    '#5fae48',
  ),
  shape(
    'M8 18Q10 2 40 4H260Q290 2 292 18Q284 42 262 30Q246 50 222 32Q204 50 180 32Q158 52 136 32Q112 50 90 32Q68 50 48 30Q16 42 8 18Z',
    '#8fd85f',
  ),
  line('M50 14H120M150 12H250', tint('#8fd85f', 0.4), 5),
);

/**
 * Two slices side by side: the second starts at 6 + 134 = 140, just where the first ends. All
 * edges are drawn before the slices, and the slices before their light middles.
 */
export const tomato = drawn(
  'tomato',
  280,
  46,
  row(2, (i) => box(6 + i * 134, 6, 134, 38, shade(colours.red), 17)),
  row(2, (i) => box(6 + i * 134, 2, 134, 34, colours.red, 16)),
  row(2, (i) => box(22 + i * 134, 9, 102, 12, tint(colours.red, 0.38), 6)),
);

/**
 * The list gives x, y and turn of each sesame seed. The turn names the seed's own middle as its
 * centre; without that, the seed would swing about the corner of the canvas and leave its place.
 * The pieces are joined without a separator, because drawn takes each part as one string.
 */
export const topOfBun = drawn(
  'top-of-bun',
  290,
  134,
  box(14, 100, 262, 30, CRUMB, 14),
  shape('M12 112Q2 18 145 6Q288 18 278 112Q274 122 262 122H28Q16 122 12 112Z', shade(CRUST)),
  shape('M12 104Q6 14 145 4Q284 14 278 104Q274 112 262 112H28Q16 112 12 104Z', CRUST),
  line('M52 62Q74 34 112 26', tint(CRUST, 0.4), 10),
  [
    [96, 62, -20],
    [150, 40, 10],
    [200, 58, 30],
    [140, 82, 0],
    [232, 88, 40],
    [60, 92, -35],
    [186, 90, -12],
  ]
    .map(
      ([x, y, turn]) =>
        `<ellipse cx="${x}" cy="${y}" rx="10" ry="6" fill="#fff3d0" transform="rotate(${turn} ${x} ${y})"/>`,
    )
    .join(''),
);
