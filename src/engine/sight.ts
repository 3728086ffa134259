import type { Point } from './geometry';
import type { Node } from './node';
import { Scratch } from './scratch';
import { Sprite } from './sprite';

/** Who is seen less than this is overlooked. */
const FAINT = 0.2;

/** A fingertip: its middle, and so many units round it. */
const TIP = 8;
const FINGERTIP = [
  [0, 0],
  [0, TIP],
  [TIP, 0],
  [0, -TIP],
  [-TIP, 0],
];

/** The front-most node below another one whose picture shows at a point of the world. */
export function seenAt(point: Point, node: Node, opacity = 1): Node | null {
  const seen = opacity * (node.opacity / 255);
  if (!node.activeInHierarchy || seen < FAINT) return null;
  const { clips } = node.touchParts;
  if (!clips || clips(point)) {
    const children = node.drawOrder;
    for (let index = children.length - 1; index >= 0; index--) {
      const found = seenAt(point, children[index], seen);
      if (found) return found;
    }
  }
  return node.holds(point) && shows(node, node.toLocal(point)) ? node : null;
}

/** Whether the node's picture has something at a point of its own space, and a brush has left or laid that bare. */
function shows(node: Node, point: Point): boolean {
  const scratch = node.getComponent(Scratch);
  if (scratch?.enabled && scratch.isCovered(point) !== (scratch.kind === 'reveal')) return false;
  return node.getComponent(Sprite)?.shows(point) ?? false;
}

/** Whether there is a picture on a node or below it: a mere place has none. */
export const showsAtAll = (node: Node): boolean =>
  node.activeInHierarchy &&
  node.opacity / 255 >= FAINT &&
  (Boolean(node.getComponent(Sprite)?.frame) || node.children.some(showsAtAll));

/** The points that a finger touches: it is wider than one. */
export const fingertip = ({ x, y }: Point): Point[] =>
  FINGERTIP.map(([right, up]) => ({ x: x + right, y: y + up }));

/** Whether a finger at a point touches what shows of a node. */
export const isNear = (point: Point, node: Node): boolean =>
  fingertip(point).some((each) => seenAt(each, node));
