/*
 * Composes three pictures from pieces of SVG markup: a suit without a head, a blue face and a
 * glass helmet. The order of the pieces is their stacking order, so the pack comes first, the
 * limbs next, and the body after them to cover the limbs' inner ends. The suit leaves its collar
 * empty, which lets the prefab put different faces on the same drawing.
 */
import {
  box,
  circle,
  colours,
  drawn,
  features,
  line,
  mirrored,
  oval,
  row,
  shade,
  shape,
  tint,
} from '../../look';

const SUIT = '#f3f6fb';
const DARK = '#c3cede';
const INK = '#422b0d';

/**
 * Draws the left half and its reflection about a vertical axis. With the axis at 64, an eye
 * centred at 42 gets its partner at 86.
 */
const pair = (left: string, axis: number): string => left + mirrored(axis, left);

/**
 * The same path is stroked twice, dark at 62 and light at 54, which leaves an outline of 4 on
 * either side. The dark stroke has to come first or it would hide the light one.
 */
const limb = (d: string): string => line(d, DARK, 62) + line(d, SUIT, 54);
/**
 * A cuff centred on the given point and turned about it. At 66 wide it stands out 2 beyond each
 * side of a 62 wide limb.
 */
const ring = (x: number, y: number, degrees: number): string =>
  `<rect x="${x - 33}" y="${y - 8}" width="66" height="16" rx="8" fill="${colours.orange}" transform="rotate(${degrees} ${x} ${y})"/>`;

/** A space suit that floats, with a place for a head at the top. */
export const suit = drawn(
  'suit',
  420,
  360,
  // What he carries on his back.
  box(112, 40, 196, 190, shade(DARK), 34),
  limb('M120 84Q66 96 40 40'),
  limb('M300 84Q350 120 382 96'),
  ring(47, 56, -62),
  ring(362, 106, 66),
  circle(36, 30, 31, colours.orange),
  circle(390, 90, 31, colours.orange),
  limb('M172 226Q150 280 172 322'),
  limb('M252 226Q290 262 276 318'),
  box(134, 308, 76, 44, colours.orange, 20),
  box(240, 304, 76, 44, colours.orange, 20),
  shape('M118 92Q118 44 166 44H254Q302 44 302 92V210Q302 252 256 252H164Q118 252 118 210Z', DARK),
  shape('M118 88Q118 40 166 40H254Q302 40 302 88V200Q302 242 256 242H164Q118 242 118 200Z', SUIT),
  box(156, 128, 108, 66, colours.cool, 12),
  row(3, (i) => circle(180 + i * 30, 148, 8, [colours.red, colours.yellow, colours.fresh][i])),
  line('M176 174H244', tint(colours.cool, 0.6), 8),
  oval(210, 46, 62, 20, DARK),
);

/** He has been holding his breath since he left the ship. */
export const breathless = drawn(
  'breathless',
  128,
  128,
  circle(64, 64, 57, '#4f7fd6'),
  circle(63, 61, 55, '#7fb0f5'),
  oval(50, 34, 30, 16, '#a5cbff'),
  features.sorry,
  pair(circle(42, 58, 11, '#ffffff') + circle(43, 59, 5.5, INK), 64),
  pair(oval(34, 84, 19, 17, 'rgba(255,255,255,.45)'), 64),
  oval(64, 90, 6, 5, INK),
);

/** A bowl of glass, with its collar. */
export const helmet = drawn(
  'helmet',
  300,
  310,
  circle(150, 148, 146, 'rgba(190,232,255,.16)'),
  `<circle cx="150" cy="148" r="140" fill="none" stroke="#e8f6ff" stroke-width="11"/>`,
  line('M58 116Q72 68 114 48', 'rgba(255,255,255,.9)', 15),
  line('M50 150V158', 'rgba(255,255,255,.9)', 15),
  shape('M62 254Q150 300 238 254L232 290Q150 322 68 290Z', colours.orange),
  shape('M62 254Q150 300 238 254L236 268Q150 312 64 268Z', tint(colours.orange, 0.35)),
);
