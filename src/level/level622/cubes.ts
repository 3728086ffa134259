import type { Picture, Point } from '../../engine';
import { blend, box, circle, colours, drawn, line, oval, shade, shape, tint } from '../../look';

const EDGE = 66;
/** Half of a cube's width as it is seen, from a corner and above. */
const SIDE = Math.round(EDGE * 0.866);

/** Columns from the farthest one towards the player: along the right edge, along the left edge, and how high. */
const COLUMNS: readonly [right: number, left: number, height: number][] = [
  [0, 0, 3],
  [1, 0, 1],
  [0, 1, 1],
  [2, 0, 1],
  [1, 1, 1],
  [0, 2, 1],
  [2, 1, 1],
];
const PAINTS = [
  colours.orange,
  colours.mint,
  colours.pink,
  colours.cool,
  colours.yellow,
  colours.purple,
  colours.fresh,
];

const WIDTH = 6 * SIDE;
const HEIGHT = 5.5 * EDGE;

/** Where the grid's corner lies in the picture. */
const corner = (right: number, left: number, up: number): Point => ({
  x: WIDTH / 2 + (right - left) * SIDE,
  y: 3 * EDGE + ((right + left) / 2 - up) * EDGE,
});

const face = (colour: string, ...corners: Point[]): string => {
  const d = `M${corners.map(({ x, y }) => `${x} ${y}`).join('L')}Z`;
  return shape(d, colour) + line(d, 'rgba(60,30,20,.28)', 4);
};

function cube(right: number, left: number, up: number, paint: string): string {
  const at = (r: number, l: number, u: number) => corner(right + r, left + l, up + u);
  return (
    face(tint(paint, 0.42), at(0, 0, 1), at(1, 0, 1), at(1, 1, 1), at(0, 1, 1)) +
    face(paint, at(0, 1, 1), at(1, 1, 1), at(1, 1, 0), at(0, 1, 0)) +
    face(blend(paint, shade(paint), 0.8), at(1, 0, 1), at(1, 1, 1), at(1, 1, 0), at(1, 0, 0))
  );
}

/** Nine cubes, of which one is hidden behind and below the others. */
export const pile: Picture = drawn(
  'pile',
  WIDTH,
  HEIGHT + 4,
  COLUMNS.flatMap(([right, left, height], column) =>
    Array.from({ length: height }, (_, up) =>
      cube(right, left, up, PAINTS[(column + up * 3) % PAINTS.length]),
    ),
  ).join(''),
);

/** The one below: it has a face, as nobody knows. */
export const carrier: Picture = drawn(
  'carrier',
  150,
  156,
  oval(75, 150, 62, 6, 'rgba(0,0,0,.14)'),
  line('M52 118V142H42M98 118V142H108', colours.ink, 9),
  line('M20 70L8 26M130 70L142 26', shade(colours.red), 11),
  box(20, 26, 110, 98, shade(colours.red), 12),
  box(20, 22, 110, 92, colours.red, 12),
  circle(54, 62, 9, colours.ink),
  circle(96, 62, 9, colours.ink),
  circle(51, 58, 3, colours.white),
  circle(93, 58, 3, colours.white),
  line('M58 82Q75 98 92 82', colours.ink, 7),
  circle(38, 80, 8, 'rgba(255,255,255,.35)'),
  circle(112, 80, 8, 'rgba(255,255,255,.35)'),
);
