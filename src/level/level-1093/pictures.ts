/*
 * Draws the orange, the four things that hide it and the room behind them. Each picture is layered
 * from back to front: shadow or wall first, then bodies, then highlights, so moving an argument
 * changes what covers what. Repeated parts are computed from an index around a middle one: the
 * cat's stripes for -1, 0 and 1 start at y 60, 52 and 60, which follows the curve of its back.
 */
import basketball from 'noto:basketball';
import tangerine from 'noto:tangerine';
import { box, circle, drawn, line, oval, placed, row, shade, shadow, shape, tint } from '../../look';

/**
 * The pumpkin's front ribs, its shaded ribs and its highlight derive from this. The other oranges
 * here are written out and won't follow a change.
 */
const ORANGE = '#ff9d3c';

/**
 * The ball fills a square of 260; the 16 extra units of height leave room for the shadow below it.
 */
export const ball = drawn('ball', 260, 276, shadow(130, 254, 105), placed(basketball, 130, 130, 260));

/**
 * Laid out like the ball at half its size, with the tangerine centred at 65, 65.
 */
export const orange = drawn('orange', 130, 138, shadow(65, 126, 46), placed(tangerine, 65, 65, 130));

/**
 * The ribs go from the outside in, so the inner ones overlap the outer ones. The first two reach
 * from 0 to 112 and from 208 to 320, exactly the picture's edges. Their half heights are 92, 95,
 * 98, 101 and 101, since Math.min stops the growth at the fourth. Odd entries are the ones on the
 * right, which puts the shaded side there.
 */
export const pumpkin = drawn(
  'pumpkin',
  320,
  270,
  shadow(160, 252, 130),
  ...[
    [56, 56],
    [264, 56],
    [104, 66],
    [216, 66],
    [160, 62],
  ].map(([x, radius], i) => oval(x, 156, radius, 92 + Math.min(i, 3) * 3, i % 2 ? shade(ORANGE) : '#f58a2a')),
  oval(160, 156, 56, 100, ORANGE) + oval(140, 110, 12, 34, tint(ORANGE, 0.45)),
  oval(84, 152, 34, 84, ORANGE) + oval(236, 152, 34, 84, ORANGE),
  line('M160 66Q158 34 186 16', '#6f9a45', 22),
  shape('M166 60Q206 30 236 56Q206 80 166 60Z', '#7fb351'),
);

/** A goldfish bowl: the fish is orange, and the glass nearly is. */
export const fishbowl = drawn(
  'fishbowl',
  290,
  270,
  shadow(145, 256, 100),
  circle(145, 146, 118, '#ffd7a6') + circle(145, 142, 110, '#ffbf7a'),
  shape('M40 110Q145 84 250 110Q260 160 232 206Q145 262 58 206Q30 160 40 110Z', '#ffa85c'),
  row(5, (i) => circle(92 + i * 26, 222 - Math.abs(i - 2) * 6, 13, i % 2 ? '#e0742c' : '#f58a2a')),
  // The fish.
  shape('M196 158L236 128Q240 158 232 190Z', '#e8582c') +
    oval(146, 158, 56, 36, '#f06a35') +
    oval(140, 168, 40, 20, '#ff9a63'),
  circle(116, 148, 11, '#ffffff') +
    circle(113, 148, 6, '#33262b') +
    shape('M146 122Q166 96 184 126Z', '#e8582c'),
  circle(88, 118, 7, '#ffe2bf') + circle(76, 96, 5, '#ffe2bf'),
  oval(145, 40, 74, 15, '#ffe2bf') + oval(145, 40, 62, 9, '#ffb46b'),
  line('M62 92Q74 66 98 56', 'rgba(255,255,255,.75)', 11),
);

/** A cat that sleeps rolled up is nearly round, too. */
export const curled = drawn(
  'curled',
  320,
  230,
  shadow(160, 212, 138),
  oval(160, 130, 146, 86, shade('#f59a3c')) + oval(160, 124, 144, 84, '#f7a548'),
  ...[-1, 0, 1].map((i) => line(`M${196 + i * 34} ${52 + Math.abs(i) * 8}q12 26 4 52`, '#d97a26', 12)),
  line('M286 146Q270 206 170 200Q120 198 108 178', shade('#f59a3c'), 40) +
    line('M286 142Q270 200 170 194Q122 192 110 174', '#f7a548', 34) +
    line('M120 184L110 174', '#fff3dd', 32),
  shape('M40 92L34 40L82 62ZM146 92L150 40L104 62Z', '#d97a26'),
  oval(92, 114, 70, 56, '#fab35f'),
  oval(92, 134, 34, 22, '#fff3dd'),
  line('M48 108Q60 120 72 108M112 108Q124 120 136 108', '#5a3320', 6),
  shape('M84 124H100L92 133Z', '#e8635c') +
    line('M92 134Q84 144 76 138M92 134Q100 144 108 138', '#5a3320', 4),
);

/** A room by somebody who knows what he likes. */
export const shelfRoom = drawn(
  'shelfRoom',
  750,
  2000,
  box(0, 0, 750, 2000, '#ffc98a'),
  row(11, (i) => box(i * 72, 0, 36, 1150, '#ffd29b')),
  // Curtains, a picture of a sunset, a lamp.
  shape('M0 660H120Q104 860 34 1010H0Z', '#f5873c') + shape('M750 660H630Q646 860 716 1010H750Z', '#f5873c'),
  line(
    'M40 680Q40 860 16 990M84 680Q76 840 40 980M710 680Q710 860 734 990M666 680Q674 840 710 980',
    '#d96f28',
    7,
  ),
  box(250, 690, 250, 190, '#d96f28', 12) +
    box(264, 704, 222, 162, '#ffe0a8', 6) +
    circle(375, 806, 46, '#ff7a45') +
    box(264, 806, 222, 60, '#f5a04a', 4),
  row(3, (i) => line(`M${300 + i * 16} ${824 + i * 14}h${130 - i * 32}`, '#ffe0a8', 6)),
  box(0, 1130, 750, 18, '#fff0da') + box(0, 1146, 750, 854, '#e58b45'),
  row(6, (i) => line(`M0 ${1200 + i * i * 18}H750`, '#d67c38', 5)),
  oval(375, 1400, 360, 130, '#f9b36b') + oval(375, 1396, 320, 110, '#ffc587'),
);
