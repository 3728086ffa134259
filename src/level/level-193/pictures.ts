/*
 * Draws the things around the paint bomb as vector pictures: the bomb, its rope whole and cut, the
 * snip, the sand tower and splashes of paint. Bomb and splashes take their colours from one
 * palette, so what bursts looks like what was inside. Shapes are layered in the order they are
 * listed, the later ones on top.
 */
import type { Picture } from '../../engine';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  line,
  oval,
  placed,
  row,
  shade,
  shadow,
  shape,
  splat,
  tint,
} from '../../look';

/**
 * Shared by the drips on the bomb and the splashes. The drips need five entries, one for each end
 * listed there.
 */
const PAINT = [colours.pink, colours.yellow, colours.cool, colours.fresh, colours.purple];
const INK = '#39364a';

/** A ball full of paint, with a fuse and a clock. The seconds are a text of their own. */
export const paintBomb = drawn(
  'paint-bomb',
  200,
  230,
  line('M112 34Q120 4 152 12', '#c9a26b', 9),
  at(
    158,
    14,
    row(8, (i) => at(0, 0, shape('M-5 -6L0 -22L5 -6Z', i % 2 ? colours.warm : colours.go), 1, i * 45)) +
      circle(0, 0, 9, '#fff1b8'),
  ),
  box(84, 28, 50, 30, shade(INK), 8),
  circle(100, 134, 88, shade(INK)),
  circle(97, 130, 84, INK),
  row(5, (i) => {
    // The drips are 29 apart and 29 wide, so they touch without a gap.
    const x = 40 + i * 29;
    // Length of each drip, which a circle then rounds off. The two outer ones start at 84 instead
    // of 66, because the ball curves away there: the first runs from 84 to 104 at x = 40.
    const end = [104, 126, 92, 118, 100][i];
    return line(`M${x} ${i % 4 ? 66 : 84}V${end}`, PAINT[i], 29) + circle(x, end + 4, 15, PAINT[i]);
  }),
  shape('M23 94Q46 48 97 46Q148 48 171 94Q150 74 97 72Q46 74 23 94Z', tint(INK, 0.12)),
  line('M44 82Q60 62 84 57', 'rgba(255,255,255,.65)', 9),
  box(46, 126, 104, 66, shade(shade(INK)), 14),
  box(52, 131, 92, 54, '#201d2c', 10),
);

/**
 * The same path twice: 19 wide in the dark tone, then 12 wide in the light one, which leaves a rim
 * of 3.5 on both sides. In the other order the light line would vanish.
 */
const strand = (d: string): string => line(d, '#a87a45', 19) + line(d, '#e0b677', 12);

/** From her wrist to the bomb. */
export const wholeRope = drawn(
  'rope',
  200,
  100,
  strand('M22 34Q90 96 184 40'),
  circle(100, 66, 17, '#a87a45') + circle(100, 64, 13, '#e0b677') + strand('M92 74L82 90M108 74L118 90'),
  `<ellipse cx="18" cy="30" rx="13" ry="20" fill="none" stroke="#c6955a" stroke-width="10"/>`,
);
/**
 * Has the canvas, the wrist loop and the outer ends of the whole rope, so that changing the frame
 * moves nothing but the middle.
 */
export const cutRope = drawn(
  'cut-rope',
  200,
  100,
  strand('M22 34Q34 60 46 92') + line('M46 88L36 98M46 88L56 98', '#e0b677', 5),
  strand('M184 40Q170 60 164 92') + line('M164 88L154 98M164 88L174 98', '#e0b677', 5),
  `<ellipse cx="18" cy="30" rx="13" ry="20" fill="none" stroke="#c6955a" stroke-width="10"/>`,
);

/** A snip. */
export const snip = drawn(
  'snip',
  180,
  180,
  row(8, (i) =>
    at(
      90,
      90,
      line(`M0 -${36 + (i % 2) * 8}V-${66 + (i % 2) * 16}`, i % 2 ? '#ffffff' : colours.yellow, 11),
      1,
      i * 45,
    ),
  ),
);

const SAND = '#eccb86';

/** A tower of sand with a flat top. */
export const sandTower = drawn(
  'sand-tower',
  260,
  218,
  shadow(130, 194, 124),
  shape('M44 20H216L240 190Q130 210 20 190Z', SAND),
  shape('M176 20H216L240 190Q210 200 184 201Q196 110 176 20Z', shade(SAND)),
  oval(130, 20, 86, 15, tint(SAND, 0.4)),
  shape('M108 196V148Q108 124 130 124T152 148V199Q130 202 108 196Z', shade(shade(SAND))),
  row(
    3,
    (i) =>
      circle(72 + i * 58, 74 + (i % 2) * 10, 12, '#fff6e4') +
      circle(72 + i * 58, 74 + (i % 2) * 10, 5, colours.pink),
  ),
);

/**
 * One splash for each colour, drawn once and used again by all spots. With more places than
 * colours they start over: the sixth is pink again, but turned by 250 degrees.
 */
const splats: readonly Picture[] = PAINT.map((colour) => splat(colour));

/** Spots of paint, scattered over an area. */
export const spots = (
  name: string,
  width: number,
  height: number,
  places: readonly (readonly [x: number, y: number, size: number])[],
): Picture =>
  drawn(
    name,
    width,
    height,
    ...places.map(([x, y, size], i) => placed(splats[i % splats.length], x, y, size, i * 50)),
  );
