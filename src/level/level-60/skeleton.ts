/*
 * Draws a dinosaur skeleton from a few bone shapes and describes the six outlines along which it
 * is cut into puzzle pieces. Drawing and outlines use the same coordinates on a 700 by 470 sheet,
 * so moving a bone may mean moving a cut. Parts are painted from back to front: the far leg and
 * tail first, the near leg and skull last.
 */
import type { Outline } from '../../component/picture-puzzle';
import type { Point } from '../../engine';
import { at, circle, drawn, line, oval, row, shape } from '../../look';

const [BONE, SHADE, DARK] = ['#fbf1dc', '#dcc79f', '#4b3f52'];

/** A long bone between two points, with knobs at its ends. */
const bone = (from: Point, to: Point, thickness: number, colour = BONE): string => {
  // The two ends must differ; with a length of 0 the divisions below give no usable numbers.
  const way = `M${from.x} ${from.y}L${to.x} ${to.y}`;
  const [dx, dy] = [to.x - from.x, to.y - from.y];
  const length = Math.hypot(dx, dy);
  // A step at right angles to the bone, thickness / 2.6 long. From 0, 0 to -58, 78 at thickness 24
  // the length is about 97, and the step about -7.4, -5.5.
  const [x, y] = [((-dy / length) * thickness) / 2.6, ((dx / length) * thickness) / 2.6];
  // Two circles at each end, one step to either side, give the knob its cleft.
  const knobs = [from, to]
    .flatMap((end) => [
      circle(end.x + x, end.y + y, thickness * 0.62, colour),
      circle(end.x - x, end.y - y, thickness * 0.62, colour),
    ])
    .join('');
  return line(way, colour, thickness) + knobs;
};

/** Vertebrae along a bow, from one size to another. */
const spine = (from: Point, bend: Point, to: Point, count: number, first: number, last: number): string =>
  row(count, (i) => {
    // Runs from 0 to 1, so count has to be at least 2; a single vertebra would divide 0 by 0.
    const share = i / (count - 1);
    // A quadratic curve that is pulled towards bend without reaching it: the middle of the back,
    // with bend at 400, 168, comes to 403, 186.5.
    const along = (axis: 'x' | 'y') =>
      (1 - share) ** 2 * from[axis] + 2 * share * (1 - share) * bend[axis] + share ** 2 * to[axis];
    const size = first + (last - first) * share;
    const [x, y] = [along('x'), along('y')];
    // The spike goes first, so the vertebra covers its foot; the shaded oval 3 lower shows as an
    // edge beneath.
    return (
      line(`M${x} ${y}V${y - size * 1.1}`, SHADE, size * 0.55) +
      oval(x, y + 3, size, size * 0.82, SHADE) +
      oval(x, y, size, size * 0.8, BONE)
    );
  });

/**
 * Each bone begins within a few units of where the last one ended, so their knobs form one joint.
 * The colour tells the far leg from the near one.
 */
const leg = (x: number, y: number, colour: string): string =>
  at(
    x,
    y,
    bone({ x: 0, y: 0 }, { x: -58, y: 78 }, 24, colour) +
      bone({ x: -56, y: 84 }, { x: 6, y: 150 }, 19, colour) +
      bone({ x: 6, y: 152 }, { x: -14, y: 196 }, 15, colour) +
      line('M-14 200L-62 212M-14 200L-44 222M-14 200L8 214', colour, 13),
  );

/**
 * The shaded copy of the upper skull lies 6 lower as its edge. The upper teeth alternate between
 * 20 and 27 in length, and the lower jaw comes after them and covers what it meets.
 */
const skull =
  shape('M206 92Q204 30 146 24Q92 18 58 56L20 68Q4 76 8 98L14 118H150Q196 122 206 92Z', SHADE) +
  shape('M206 86Q204 24 146 18Q92 12 58 50L20 62Q4 70 8 92L14 112H150Q196 116 206 86Z', BONE) +
  circle(138, 60, 22, DARK) +
  circle(132, 56, 6, '#ffffff') +
  oval(36, 80, 10, 6, DARK) +
  shape('M84 62Q104 58 106 78Q92 92 78 82Z', DARK) +
  row(8, (i) => shape(`M${18 + i * 16} 110h15l-7 ${20 + (i % 2) * 7}Z`, '#ffffff')) +
  shape('M196 104Q200 150 150 168L34 172Q18 170 22 156L140 148Q170 142 172 112Z', BONE) +
  row(7, (i) => shape(`M${36 + i * 15} 156h13l-6 -17Z`, '#ffffff'));

const ribs = row(5, (i) => {
  // The middle rib is the longest: 118 at index 2, then 105 on either side and 92 at both ends.
  const [x, long] = [298 + i * 27, 118 - Math.abs(i - 2) * 13];
  return line(`M${x} 218q-30 ${long * 0.6} -6 ${long}`, i % 2 ? SHADE : BONE, 13);
});

const arm =
  bone({ x: 290, y: 262 }, { x: 254, y: 300 }, 13) +
  line('M254 302L222 296M222 296L204 286M222 296L202 302', BONE, 9);

const hips =
  shape('M434 196Q492 176 530 208Q524 250 492 258Q440 262 434 196Z', SHADE) +
  shape('M434 190Q492 170 530 202Q524 244 492 250Q440 256 434 190Z', BONE) +
  circle(486, 222, 13, DARK);

/** A tyrannosaurus as museums have it. */
export const skeleton = drawn(
  'skeleton',
  700,
  470,
  leg(520, 232, SHADE),
  spine({ x: 520, y: 204 }, { x: 610, y: 216 }, { x: 684, y: 122 }, 10, 19, 7),
  ribs,
  spine({ x: 292, y: 206 }, { x: 400, y: 168 }, { x: 520, y: 204 }, 9, 19, 20),
  spine({ x: 190, y: 104 }, { x: 236, y: 132 }, { x: 284, y: 202 }, 6, 15, 18),
  arm,
  hips,
  leg(480, 236, BONE),
  skull,
);

// Where it has fallen apart: each joint from above to below.
const NECK = [
  { x: 212, y: 60 },
  { x: 196, y: 178 },
];
/**
 * The joints are shared by neighbouring outlines, so both sides of a cut stay the same when a
 * point moves. Below this one the ribs' outline swings out to x 190 to take in the arm, whose
 * claws reach 202.
 */
const SHOULDER = [
  { x: 292, y: 150 },
  { x: 262, y: 244 },
];
/**
 * Ribs, hips and legs all meet at the lower point.
 */
const LOIN = [
  { x: 432, y: 140 },
  { x: 436, y: 260 },
];
/**
 * Hips, legs and tail meet at the lower point.
 */
const TAIL = [
  { x: 548, y: 150 },
  { x: 548, y: 260 },
];
/**
 * The near leg's knee is at 422, 314; this cut passes to its left, so the knee stays with the legs
 * and not with the ribs.
 */
const KNEE = [
  { x: 402, y: 292 },
  { x: 396, y: 336 },
];

/** Ribs, skull, neck, hips, legs, tail. */
export const outlines: Outline[] = [
  [
    ...SHOULDER,
    { x: 190, y: 270 },
    { x: 190, y: 320 },
    { x: 340, y: 350 },
    KNEE[1],
    KNEE[0],
    LOIN[1],
    LOIN[0],
  ],
  [{ x: 0, y: 10 }, { x: 212, y: 10 }, ...NECK, { x: 0, y: 180 }],
  [NECK[0], ...SHOULDER, NECK[1]],
  [LOIN[0], ...TAIL, LOIN[1]],
  [LOIN[1], TAIL[1], { x: 560, y: 466 }, { x: 392, y: 466 }, KNEE[1], KNEE[0]],
  [TAIL[0], { x: 694, y: 100 }, { x: 694, y: 236 }, TAIL[1]],
];
