import type { Point } from '../../engine/geometry';
import { blend, shade } from '../colours';
import { at, circle, line, mirrored } from '../shapes';
import { type Build, NECK } from './build';

/**
 * What one arm does. Offsets from the shoulder of an adult: x away from the body, y down.
 * `front` draws it over the torso, in a shade that keeps it readable there.
 */
interface Gesture {
  elbow: [x: number, y: number];
  hand: [x: number, y: number];
  front?: boolean;
  finger?: number;
}

const gestures = {
  hang: { elbow: [30, 38], hand: [18, 86] },
  up: { elbow: [58, -4], hand: [46, -84] },
  wave: { elbow: [62, 22], hand: [60, -44] },
  hips: { elbow: [66, 40], hand: [4, 74], front: true },
  point: { elbow: [42, 10], hand: [84, -16], finger: -12 },
  reach: { elbow: [40, 34], hand: [88, 8] },
  out: { elbow: [40, 0], hand: [92, 2] },
  hold: { elbow: [26, 62], hand: [-24, 52], front: true },
  crossed: { elbow: [22, 66], hand: [-50, 40], front: true },
  chin: { elbow: [40, 66], hand: [-8, 4], front: true },
  heart: { elbow: [24, 64], hand: [-36, 30], front: true },
  carry: { elbow: [40, 56], hand: [52, 20], front: true },
  back: { elbow: [34, 36], hand: [0, 66] },
} satisfies Record<string, Gesture>;

type Single = keyof typeof gestures;

/** One gesture for both arms, or the left one's and the right one's, as seen on the screen. */
export type Arms = Single | readonly [left: Single, right: Single];

/** Gestures that only the right arm makes while the left one hangs. */
const ONE_HANDED: ReadonlySet<Single> = new Set<Single>(['wave', 'point', 'chin', 'heart']);

export const sides = (pose: Arms): readonly [Single, Single] => {
  if (typeof pose !== 'string') return pose;
  return ONE_HANDED.has(pose) ? ['hang', pose] : [pose, pose];
};

interface Limbs {
  build: Build;
  skin: string;
  shirt: string;
  sleeves: 'long' | 'short' | 'none';
}

const shoulder = (build: Build): Point => ({ x: build.width / 2 - 14, y: NECK + 20 });

/** A point given by its offset from the shoulder; shorter figures have shorter arms. */
function reached(from: Point, [x, y]: [number, number], build: Build): Point {
  const length = (build.height + 40) / 162;
  return { x: Math.round(from.x + x * length), y: Math.round(from.y + y * length) };
}

/** The places of the left and the right hand, from the middle of the face. */
export function hands(pose: Arms, build: Build): [left: Point, right: Point] {
  const [left, right] = sides(pose).map((name) => reached(shoulder(build), gestures[name].hand, build));
  return [{ x: -left.x, y: left.y }, right];
}

/** How much of the arm a sleeve covers, from the shoulder on. */
const COVERED = { long: 0.8, short: 0.48, none: 0 };

/** The first part of the bent line from the shoulder to the hand. */
function bend(from: Point, elbow: Point, hand: Point, share: number): string {
  const between = (a: Point, b: Point): Point => ({
    x: a.x + (b.x - a.x) * share,
    y: a.y + (b.y - a.y) * share,
  });
  const corner = between(from, elbow);
  const end = between(corner, between(elbow, hand));
  return `M${from.x} ${from.y}Q${corner.x} ${corner.y} ${end.x} ${end.y}`;
}

function arm(gesture: Gesture, { build, skin, shirt, sleeves }: Limbs): string {
  const from = shoulder(build);
  const elbow = reached(from, gesture.elbow, build);
  const hand = reached(from, gesture.hand, build);
  // A little darker than the torso, or the arm would melt into it.
  const cloth = blend(shirt, shade(shirt), gesture.front ? 0.9 : 0.45);
  const finger =
    gesture.finger === undefined ? '' : at(hand.x, hand.y, line('M0 0H20', skin, 9), 1, gesture.finger);
  return (
    line(bend(from, elbow, hand, 1), skin, build.limb - 4) +
    finger +
    circle(hand.x, hand.y, build.limb * 0.58, skin) +
    (sleeves === 'none' ? '' : line(bend(from, elbow, hand, COVERED[sleeves]), cloth, build.limb))
  );
}

/** Both arms, in two layers: behind the torso and over it. */
export function arms(pose: Arms, limbs: Limbs): { behind: string; front: string } {
  const layers = { behind: '', front: '' };
  sides(pose).forEach((name, side) => {
    const gesture: Gesture = gestures[name];
    const drawing = arm(gesture, limbs);
    layers[gesture.front ? 'front' : 'behind'] += side === 0 ? mirrored(0, drawing) : drawing;
  });
  return layers;
}
