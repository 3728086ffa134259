/*
 * Draws the fan in separate layers, its cables, and the pads that start it. Blades, guard and blur
 * share a sheet of 340 by 340 with the hub at (170, 170), so the prefab can lay them on one point
 * and swap the still blades for the blur. The pad and its light share a sheet in the same way.
 */
import type { Picture } from '../../engine';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  faded,
  line,
  oval,
  row,
  shade,
  shadow,
  shape,
  tint,
} from '../../look';

/**
 * The guard also writes this straight into SVG attributes, so it has to stay a colour that SVG
 * understands.
 */
const METAL = '#5a9fd4';

/** The stand, its foot at the lower edge. */
export const stand: Picture = drawn(
  'stand',
  240,
  420,
  shadow(120, 404, 116),
  box(104, 0, 32, 380, shade(METAL), 12),
  box(104, 0, 14, 380, METAL, 7),
  oval(120, 388, 100, 22, shade(METAL)),
  oval(120, 380, 100, 22, METAL),
  circle(120, 300, 13, colours.red),
);

/**
 * The blade starts at the origin, so the turn swings it about the hub.
 */
const blade = (degrees: number) =>
  at(170, 170, shape('M0 0Q-66 -30 -52 -116Q-6 -150 34 -112Q40 -46 0 0Z', '#62b6e6'), 1, degrees);

/**
 * The hub is painted last and hides where the three blades meet.
 */
export const blades: Picture = drawn(
  'blades',
  340,
  340,
  row(3, (i) => blade(i * 120)),
  circle(170, 170, 34, METAL),
);

/** The guard in front of the blades. */
export const guard: Picture = drawn(
  'guard',
  340,
  340,
  `<circle cx="170" cy="170" r="160" fill="rgba(255,255,255,.16)" stroke="${METAL}" stroke-width="15"/>`,
  `<circle cx="170" cy="170" r="98" fill="none" stroke="${METAL}" stroke-width="5"/>`,
  row(12, (i) => at(170, 170, line('M0 -32V-156', METAL, 5), 1, i * 30)),
  circle(170, 170, 30, colours.yellow) + circle(164, 162, 10, tint(colours.yellow, 0.6)),
);

/** The blur of turning blades. */
export const blur: Picture = drawn(
  'blur',
  340,
  340,
  faded(0.7, circle(170, 170, 150, '#c4eafb')),
  row(3, (i) => at(170, 170, line('M0 -118A118 118 0 0 1 90 -76', colours.white, 12), 1, i * 120)),
);

/** From both pads to the stand. */
export const cables: Picture = drawn(
  'cables',
  620,
  200,
  line('M100 190Q100 70 200 60T236 4', colours.steel, 10),
  line('M520 190Q520 70 380 60T246 4', colours.steel, 10),
);

export const pad: Picture = drawn(
  'pad',
  220,
  200,
  shadow(110, 188, 104),
  box(0, 14, 220, 172, shade(colours.grey), 46),
  box(0, 4, 220, 168, colours.grey, 46),
  box(18, 18, 184, 138, colours.steel, 34),
);
/**
 * The same box as the inner plate of the pad, so the light covers exactly that and leaves the rim
 * grey. Change both together.
 */
export const padLight: Picture = drawn('pad-light', 220, 200, box(18, 18, 184, 138, colours.fresh, 34));

/**
 * Each gust starts 14 further right and 46 lower than the one before, and its tail is 6 shorter:
 * 40, 34, 28.
 */
export const breeze: Picture = drawn(
  'breeze',
  190,
  150,
  row(3, (i) => line(`M${10 + i * 14} ${30 + i * 46}q26 -18 52 0t52 0t${40 - i * 6} -4`, colours.white, 9)),
);
