/*
 * Draws the bread, the fillings, the flip-flop and the table for a sandwich seen from the side.
 * Most shapes are painted twice, first in a darker shade and then a little higher or smaller in
 * the plain colour, so that a dark rim shows below. These sizes are for looks: the rules measure a
 * catch by the node widths in the prefab.
 */
import { at, blend, box, circle, colours, drawn, line, oval, row, shade, shape, tint } from '../../look';

/**
 * Both slices take it, so that they look like one loaf.
 */
const CRUST = '#d08a45';
const CRUMB = '#fbe0ae';
/**
 * The prefab shows food at 264, which is 1.2 times this, and the flip-flop at 180.
 */
const WIDTH = 220;

// All layers are 220 wide and seen from the side. Their middles end 20 above each other.

export const lowerSlice = drawn(
  'lower-slice',
  WIDTH,
  58,
  box(2, 8, 216, 48, shade(CRUST), 20),
  box(2, 4, 216, 46, CRUST, 20),
  box(10, 4, 200, 26, CRUMB, 12),
  row(6, (i) => circle(34 + i * 30, 15 + (i % 2) * 6, 3, shade(CRUMB))),
);

/**
 * The three lists belong together by index: seven seeds, each at its own place and turned 31
 * degrees further than the one before.
 */
export const upperSlice = drawn(
  'upper-slice',
  WIDTH,
  84,
  shape('M6 62C0 20 52 4 110 4S220 20 214 62Q212 80 194 80H26Q8 80 6 62Z', shade(CRUST)),
  shape('M6 58C0 18 52 2 110 2S220 18 214 58Q212 70 194 70H26Q8 70 6 58Z', CRUST),
  shape('M34 30C54 12 90 10 116 11C92 18 62 24 42 40Q28 44 34 30Z', tint(CRUST, 0.35)),
  row(7, (i) =>
    at(
      [60, 92, 126, 158, 78, 112, 146][i],
      [34, 24, 22, 32, 48, 40, 46][i],
      oval(0, 0, 7, 4, CRUMB),
      1,
      i * 31,
    ),
  ),
);

/**
 * Ten waves of 21.2 make 212, so the edge runs from x 4 to 216 and back again to close. A curve
 * reaches half as far as its control point: crests rise 7 above top, and the lower waves hang 12
 * below bottom.
 */
const ruffled = (top: number, bottom: number, colour: string): string =>
  shape(`M4 ${top}${'q10.6 -14 21.2 0'.repeat(10)}V${bottom}${'q-10.6 24 -21.2 0'.repeat(10)}Z`, colour);
/**
 * The dark leaf hangs down to 44 and the light one to 38, which leaves a rim of 6 and stays inside
 * the height of 50.
 */
export const lettuce = drawn(
  'lettuce',
  WIDTH,
  50,
  ruffled(14, 32, shade(colours.fresh)),
  ruffled(12, 26, colours.fresh),
  line('M18 18H202', tint(colours.fresh, 0.4), 5),
);

/**
 * Two corners hang down, at x 44 and 186. The darker copy lies 4 lower at the top and 6 at the
 * tips.
 */
export const cheese = drawn(
  'cheese',
  WIDTH,
  50,
  shape('M4 10H216V24L186 46L150 26H70L44 40L18 26L4 24Z', shade(colours.warm)),
  shape('M4 6H216V20L186 40L150 21H70L44 34L18 21L4 20Z', colours.yellow),
  oval(90, 13, 10, 4, colours.warm) + oval(160, 14, 8, 4, colours.warm),
);

/**
 * Two pieces of 108, from 4 to 112 and from 110 to 218: they overlap by 2, so no gap shows between
 * them.
 */
export const tomato = drawn(
  'tomato',
  WIDTH,
  42,
  ...[4, 110].map(
    (x) =>
      box(x, 6, 108, 34, shade(colours.red), 16) +
      box(x, 4, 108, 30, colours.red, 15) +
      box(x + 12, 9, 84, 9, tint(colours.red, 0.35), 5),
  ),
);

/**
 * The yolk comes after the white to lie over it, and its dome reaches up to about 6.5. The prefab
 * raises the picture of the upper slice by 38 to leave it visible, so a change of height here
 * concerns that number too.
 */
export const egg = drawn(
  'egg',
  WIDTH,
  56,
  shape(
    'M6 36C20 20 60 24 78 22H146C166 24 200 22 214 36C216 50 196 50 180 46C160 56 140 48 110 50S60 56 44 48C24 52 2 50 6 36Z',
    shade('#fffaf0'),
  ),
  shape(
    'M6 33C20 18 60 22 78 20H146C166 22 200 20 214 33C216 46 196 46 180 42C160 51 140 44 110 46S60 51 44 44C24 48 2 46 6 33Z',
    '#fffdf7',
  ),
  shape('M72 26C76 0 144 0 148 26Q110 36 72 26Z', colours.warm),
  oval(98, 13, 13, 4, tint(colours.warm, 0.55)),
);

const SOLE = colours.cool;

/** It has been worn for years. */
export const flipFlop = drawn(
  'flip-flop',
  WIDTH,
  112,
  row(3, (i) => line(`M${58 + i * 48} 44q-14 -10 0 -19t0 -19`, blend(colours.fresh, '#8a8f3c', 0.5), 6)),
  shape('M8 86Q2 66 26 68C70 74 120 74 190 66Q220 66 214 88Q210 104 186 104H30Q10 104 8 86Z', shade(SOLE)),
  shape('M8 82Q2 62 26 64C70 70 120 70 190 62Q220 62 214 80Q210 90 186 90H30Q10 92 8 82Z', SOLE),
  line('M36 94H188', colours.white, 6),
  line('M62 68C84 34 116 36 178 64', shade(colours.pink), 15),
  line('M62 66C84 32 116 34 178 62', colours.pink, 10),
  shape('M150 84l10 -8l10 8l10 -6l-2 14h-28Z', '#a98b5a'),
);

/** The table on which all lands that isn't caught: its edge is 14 below the upper end. */
export const tableTop = drawn(
  'table-top',
  750,
  700,
  box(0, 0, 750, 700, colours.white),
  row(8, (i) => box(i * 100 - 25, 0, 50, 700, 'rgba(232,99,92,.55)')),
  row(6, (i) => box(0, 70 + i * 100, 750, 50, 'rgba(232,99,92,.45)')),
  box(0, 0, 750, 22, tint(colours.red, 0.62)),
  box(0, 20, 750, 8, 'rgba(80,20,20,.16)'),
);

export const flag = drawn(
  'flag',
  70,
  120,
  line('M14 8V116', colours.wood, 6),
  shape('M16 8L66 26L16 46Z', colours.go),
  circle(14, 8, 6, colours.yellow),
);
