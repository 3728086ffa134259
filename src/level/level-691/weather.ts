/*
 * Draws the pictures for the rainy park: the backdrop, the puddle, the tulips and the cloud. They
 * are SVG, so y runs down and later parts cover earlier ones. Depth comes from a shaded form under
 * a plain one, and rows of similar things are computed from an index that starts at 0.
 */
import {
  at,
  backdrop,
  box,
  circle,
  colours,
  drawn,
  line,
  oval,
  row,
  scattered,
  shade,
  shape,
  tint,
} from '../../look';

const SKY = '#9fb4c6';
/**
 * Used twice: plain for the path, shaded for a strip 16 units high along its lower edge. Both
 * shapes end in the same curve, so a change to one must be made to the other.
 */
const PATH = '#d5c6ae';

/** A park on a wet day. */
export const park = backdrop(
  'wet-park',
  box(0, 0, 750, 2000, SKY),
  row(9, (i) => circle(20 + i * 90, 1090 - (i % 3) * 26, 96, i % 2 ? '#7d9c8f' : '#8aa89a')),
  box(0, 1120, 750, 880, '#87ad7c'),
  shape('M0 1220Q380 1170 750 1220V1450Q380 1410 0 1450Z', PATH),
  shape('M0 1434Q380 1394 750 1434V1450Q380 1410 0 1450Z', shade(PATH)),
  row(16, (i) =>
    line(
      `M${scattered(i) * 740} ${1500 + scattered(i, 2) * 260}l-7 -18M${scattered(i) * 740} ${1500 + scattered(i, 2) * 260}l6 -20`,
      '#6f9566',
      5,
    ),
  ),
);

/** The sort that lies exactly in the way. */
export const puddle = drawn(
  'puddle',
  320,
  130,
  oval(160, 68, 156, 58, shade(colours.water)),
  oval(160, 63, 150, 53, colours.water),
  oval(120, 52, 70, 18, tint(colours.water, 0.4)),
  `<ellipse cx="214" cy="76" rx="40" ry="13" fill="none" stroke="#eaf7ff" stroke-width="5"/>`,
);

/**
 * Drawn from the foot up: 0,0 is the ground and negative y is height. Set at y 112, a bloom that
 * reaches -92 has its tip at 20. The row places the stems 64 apart, from x 42 to 298, so the
 * leaves stay inside the width of 340.
 */
const tulip = (x: number, colour: string): string =>
  at(
    x,
    112,
    line('M0 0V-46', '#3f8f57', 8) +
      shape('M0 -4Q-30 -14 -26 -44Q-6 -30 0 -4Q6 -30 26 -44Q30 -14 0 -4Z', '#55a86b') +
      shape('M-22 -86L-10 -72L0 -92L10 -72L22 -86Q28 -46 0 -44Q-28 -46 -22 -86Z', colour),
  );

/** For her, later. */
export const tulips = drawn(
  'tulips',
  340,
  116,
  row(5, (i) =>
    tulip(42 + i * 64, [colours.red, colours.yellow, colours.pink, colours.purple, colours.red][i]),
  ),
);

const grey = '#6f7f92';
/**
 * The same four forms twice, first shaded, then plain. The shaded circles sit 6 lower and are 2
 * wider, so the dark rim shows below but not on top: the left one runs from y 40 to 144, the plain
 * one over it from 36 to 136.
 */
export const cloud = drawn(
  'rain-cloud',
  360,
  150,
  [
    circle(86, 92, 52, shade(grey)),
    circle(170, 74, 66, shade(grey)),
    circle(262, 86, 56, shade(grey)),
    box(50, 88, 262, 56, shade(grey), 28),
  ].join(''),
  [
    circle(86, 86, 50, grey),
    circle(170, 68, 64, grey),
    circle(262, 80, 54, grey),
    box(50, 84, 262, 50, grey, 25),
  ].join(''),
  line('M128 42Q160 16 204 32', tint(grey, 0.3), 9),
);
