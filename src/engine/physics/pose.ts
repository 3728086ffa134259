import { appliedBack, combined, type Matrix, type Point } from '../geometry';
import type { Node } from '../node';

/** So many units of the scene are a metre of the physics world. */
export const UNITS_PER_METRE = 32;

export const metres = ({ x, y }: Point): Point => ({ x: x / UNITS_PER_METRE, y: y / UNITS_PER_METRE });
export const units = ({ x, y }: Point): Point => ({ x: x * UNITS_PER_METRE, y: y * UNITS_PER_METRE });

const RADIANS = Math.PI / 180;

/** How a node lies in the world, as a body knows it. */
export interface Pose {
  /** Metres. */
  place: Point;
  /** Radians, full turns included. */
  turn: number;
  /** What the node's transform does besides: its scale, and that of its parents. */
  stretch: Matrix;
}

/** How the space of a node lies in the world. */
interface Space {
  matrix: Matrix;
  /** Degrees. */
  angle: number;
  /** -1 where a mirror turns all angles round. */
  side: number;
}

const WORLD: Space = { matrix: { a: 1, b: 0, c: 0, d: 1, tx: 0, ty: 0 }, angle: 0, side: 1 };

/** Hundreds of bodies lie in one space, which is measured once for all. */
const spaces = new Map<Node, Space>();

/** To be called whenever a node above some bodies may have moved. */
export const forgetSpaces = (): void => spaces.clear();

/** To be called when one node has moved: whoever lies below it was measured by way of it. */
export function forgetSpaceOf(node: Node): void {
  if (spaces.has(node)) spaces.clear();
}

function spaceOf(node: Node | null): Space {
  if (!node) return WORLD;
  const known = spaces.get(node);
  if (known) return known;
  const outer = spaceOf(node.parent);
  const space = {
    matrix: combined(outer.matrix, node.localMatrix),
    angle: outer.angle + outer.side * node.angle,
    side: outer.side * (node.scaleX * node.scaleY < 0 ? -1 : 1),
  };
  spaces.set(node, space);
  return space;
}

export function poseOf(node: Node): Pose {
  const outer = spaceOf(node.parent);
  const { a, b, c, d, tx, ty } = combined(outer.matrix, node.localMatrix);
  const turn = (outer.angle + outer.side * node.angle) * RADIANS;
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  const stretch = {
    a: cos * a + sin * b,
    b: cos * b - sin * a,
    c: cos * c + sin * d,
    d: cos * d - sin * c,
    tx: 0,
    ty: 0,
  };
  return { place: metres({ x: tx, y: ty }), turn, stretch };
}

/** A place and a turn of the world as a node's own position and angle. */
export function ownPlace(node: Node, place: Point, turn: number): { position: Point; angle: number } {
  const outer = spaceOf(node.parent);
  return {
    position: appliedBack(outer.matrix, units(place)),
    angle: (turn / RADIANS - outer.angle) * outer.side,
  };
}
