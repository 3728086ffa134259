import type { Matrix, Point } from '../geometry';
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
  /** Radians. */
  turn: number;
  /** What the node's transform does besides: its scale, and that of its parents. */
  stretch: Matrix;
}

const mirroring = (node: Node) => (node.scaleX * node.scaleY < 0 ? -1 : 1);

/** A node's angle in the world, full turns included. */
function worldAngle(node: Node): number {
  let angle = node.angle;
  for (let parent = node.parent; parent; parent = parent.parent) {
    angle = parent.angle + mirroring(parent) * angle;
  }
  return angle;
}

export function poseOf(node: Node): Pose {
  const { a, b, c, d, tx, ty } = node.worldMatrix;
  const turn = worldAngle(node) * RADIANS;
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

/** A world angle in radians as the node's own angle in degrees. */
export function ownAngle(node: Node, turn: number): number {
  const { parent } = node;
  if (!parent) return turn / RADIANS;
  let side = 1;
  for (let above: Node | null = parent; above; above = above.parent) side *= mirroring(above);
  return (turn / RADIANS - worldAngle(parent)) * side;
}
