/*
 * Draws the furniture of the party as layered shapes, each picture in its own units from the upper
 * left corner with y growing downwards. Darker shapes come first and lighter ones over them,
 * slightly higher, which leaves a dark edge below. `row` repeats a shape by index: the posts of
 * the rail stand at 24 and 24 + 692 = 716.
 */
import { box, circle, colours, drawn, line, row, shade, shadow, shape, tint } from '../../look';

/**
 * One colour for each of the five round badges on the trunk, which looks them up by index.
 */
const FLAGS = [colours.red, colours.cool, colours.fresh, colours.pink, colours.purple];

/** Where the guests wait. */
export const podium = drawn(
  'podium',
  750,
  90,
  box(0, 24, 750, 50, shade('#8d6fc4')),
  row(16, (i) => shape(`M${i * 48 - 4} 30h50q-4 34 -25 34t-25 -34Z`, i % 2 ? '#a68adb' : '#b79ee6')),
  box(0, 6, 750, 26, shade(colours.wood)),
  box(0, 0, 750, 24, colours.wood),
  box(0, 0, 750, 7, tint(colours.wood, 0.25)),
);

/** The rail on which the costumes hang. */
export const rail = drawn(
  'rail',
  740,
  310,
  shadow(48, 300, 44),
  shadow(692, 300, 44),
  row(2, (i) => line(`M${24 + i * 692} 20V292M${4 + i * 692} 296H${44 + i * 692}`, '#9aa5b1', 13)),
  line('M14 20H726', '#b9c3cd', 14),
  circle(14, 20, 12, '#7d8794'),
  circle(726, 20, 12, '#7d8794'),
);

const BROWN = '#8f5b3c';
/** Full of hats. */
export const trunk = drawn(
  'trunk',
  736,
  210,
  shadow(368, 198, 360),
  box(6, 14, 724, 182, shade(BROWN), 26),
  box(6, 4, 724, 180, BROWN, 26),
  row(
    2,
    (i) =>
      box(110 + i * 480, 4, 36, 180, colours.warm) + box(110 + i * 480, 4, 10, 180, tint(colours.warm, 0.4)),
  ),
  box(0, 0, 736, 32, shade(BROWN), 14),
  box(0, 0, 736, 22, tint(BROWN, 0.2), 11),
  row(5, (i) => circle(224 + i * 72, 110, 22, FLAGS[i]) + circle(224 + i * 72, 110, 10, tint(FLAGS[i], 0.6))),
);
