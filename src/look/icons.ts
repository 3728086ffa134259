/*
 * Builds button signs as `Picture` constants when the module loads, each from SVG strings that
 * `drawn` joins in a 100 x 100 frame. Path data goes through `stroke` for open lines or `solid`
 * for filled shapes, and later strings lie over earlier ones. `speaker` and `phone` are plain
 * strings, not pictures, so that several icons can build on them.
 */
import type { Picture } from '../engine/picture';
import { colours } from './colours';
import { at, box, circle, drawn, line, row, shape } from './shapes';

// White signs of 100 x 100 for buttons. Lines are 13 thick, so that they hold on a small phone.

const WHITE = colours.white;
const icon = (name: string, ...shapes: string[]): Picture => drawn(name, 100, 100, ...shapes);
const stroke = (d: string, thickness = 13): string => line(d, WHITE, thickness);
/**
 * The line along the edge is 8 thick, so the shape grows by 4 on each side; leave that much room
 * to the frame.
 */
const solid = (d: string): string => line(d, WHITE, 8) + shape(d, WHITE);

const speaker = solid('M14 40H28L48 22V78L28 60H14Z');
const phone =
  `<rect x="32" y="16" width="36" height="68" rx="9" fill="none" stroke="${WHITE}" stroke-width="10"/>` +
  circle(50, 69, 5, WHITE);

/**
 * The PURE mark lets a bundler drop an icon that nobody imports; without it the call might count
 * as a side effect.
 */
export const backIcon = /* @__PURE__ */ icon('back', stroke('M60 22L32 50L60 78', 16));
export const nextIcon = /* @__PURE__ */ icon('next', stroke('M40 22L68 50L40 78', 16));
export const homeIcon = /* @__PURE__ */ icon('home', solid('M50 18L84 48H74V80H58V60H42V80H26V48H16Z'));
export const restartIcon = /* @__PURE__ */ icon(
  'restart',
  stroke('M74 34A30 30 0 1 0 80 54'),
  solid('M82 16V40H58Z'),
);
export const skipIcon = /* @__PURE__ */ icon(
  'skip',
  solid('M18 26L46 50L18 74Z'),
  solid('M48 26L76 50L48 74Z'),
  stroke('M84 26V74', 11),
);
export const shareIcon = /* @__PURE__ */ icon(
  'share',
  stroke('M28 50L70 26M28 50L70 74', 9),
  circle(27, 50, 14, WHITE),
  circle(72, 25, 14, WHITE),
  circle(72, 75, 14, WHITE),
);
export const videoIcon = /* @__PURE__ */ icon(
  'video',
  `<rect x="12" y="24" width="76" height="52" rx="14" fill="${WHITE}"/>`,
  shape('M42 36L64 50L42 64Z', colours.go),
);
/**
 * Eight teeth, 45 degrees apart, close the circle. Each reaches from 42 to 20 above the centre and
 * the ring covers radius 14 to 30, so they overlap without a gap.
 */
export const settingsIcon = /* @__PURE__ */ icon(
  'settings',
  at(
    50,
    50,
    row(8, (i) => at(0, 0, box(-8, -42, 16, 22, WHITE, 5), 1, i * 45)) +
      `<circle r="22" fill="none" stroke="${WHITE}" stroke-width="16"/>`,
  ),
);
export const closeIcon = /* @__PURE__ */ icon('close', stroke('M28 28L72 72M72 28L28 72', 16));
export const checkIcon = /* @__PURE__ */ icon('check', stroke('M22 54L42 74L80 30', 16));
export const plusIcon = /* @__PURE__ */ icon('plus', stroke('M50 22V78M22 50H78', 16));
/**
 * Three columns and three rows: i = 5 gives column 2 and row 1, a box at 66, 41.
 */
export const listIcon = /* @__PURE__ */ icon(
  'list',
  row(9, (i) => box(16 + (i % 3) * 25, 16 + Math.floor(i / 3) * 25, 18, 18, WHITE, 5)),
);
export const pencilIcon = /* @__PURE__ */ icon('pencil', solid('M20 80L25 60L66 19L81 34L40 75Z'));
export const soundIcon = /* @__PURE__ */ icon(
  'sound',
  speaker,
  stroke('M62 36Q72 50 62 64M76 26Q92 50 76 74', 9),
);
/**
 * The inner shift brings the phone's centre, 50, 50, to the origin, so it turns about itself and
 * not about a corner.
 */
export const tiltIcon = /* @__PURE__ */ icon(
  'tilt',
  at(42, 56, at(-50, -50, phone), 1, 28),
  stroke('M54 12Q80 14 88 40', 9),
  solid('M96 34L88 48L76 38Z'),
);
export const vibrationIcon = /* @__PURE__ */ icon(
  'vibration',
  phone,
  stroke('M18 36V64M82 36V64M6 44V56M94 44V56', 8),
);

/** Points to the left, unless it is turned. Smaller than the others, for buttons beside each other. */
export const arrowIcon = (degrees = 0): Picture =>
  drawn(`arrow${degrees}`, 60, 60, at(30, 30, shape('M14 -22V22L-20 0Z', WHITE), 1, degrees));
