import { add, type Node, normalized, type Point, scaled, subtract } from '../../engine';

/** Units a second. */
export const WALK = 450;
/** A longer frame than this is a stall, and counts as a short one. */
const [STALL, SHORT] = [0.5, 0.02];

export const stepOf = (dt: number): number => WALK * (dt > STALL ? SHORT : dt);

export const isWithin = (step: number, { x, y }: Point, target: Point): boolean =>
  Math.abs(target.x - x) <= step && Math.abs(target.y - y) <= step;

/** One step straight towards a place. */
export function walkTo(node: Node, target: Point, step: number): void {
  const way = subtract(target, node.position);
  if (way.x !== 0 || way.y !== 0) node.position = add(node.position, scaled(normalized(way), step));
}

/** Turns a figure to the left or the right, and leaves it when the place is straight above or below. */
export function face(figure: Node, from: Point, target: Point): void {
  const side = Math.sign(target.x - from.x);
  if (side !== 0) figure.scaleX = side * Math.abs(figure.scaleX);
}
