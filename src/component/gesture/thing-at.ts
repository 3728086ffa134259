import { type Node, type Point, seenAt } from '../../engine';

/** How large a node is on the screen, however it is turned. */
export function sizeOf(node: Node): { width: number; height: number } {
  const { a, b, c, d } = node.worldMatrix;
  return { width: node.width * Math.hypot(a, b), height: node.height * Math.hypot(c, d) };
}

/** Walls, floors and boards are no things. */
export function isBackdrop(node: Node): boolean {
  const { width, height } = sizeOf(node);
  return width > 600 || height > 700 || Math.min(width, height) > 450;
}

/** What reaches from one side of the screen to the other is ground: nobody expects an answer of it. */
const GROUND = 700;

/** A board, a large picture or a giant at a point of a scene: no ground, but too large to move at a touch. */
export function giantAt(scene: Node, point: Point): Node | null {
  const picture = seenAt(point, scene);
  return picture && isBackdrop(picture) && sizeOf(picture).width <= GROUND ? picture : null;
}

/** Things that fingers hold by a part of them: they move as a whole. */
const wholes = new WeakSet<Node>();
export const callWhole = (thing: Node): void => void wholes.add(thing);
export const wholeOf = (part: Node): Node => (part.parent && wholes.has(part.parent) ? part.parent : part);

/** What one sees at a point of a scene: a whole person, not a face, and no backdrop. */
export function thingAt(scene: Node, point: Point): Node | null {
  const picture = seenAt(point, scene);
  if (!picture || isBackdrop(picture)) return null;
  let thing = picture;
  for (let node = picture.parent; node && node !== scene; node = node.parent)
    if (node.width > 0 && !isBackdrop(node)) thing = node;
  return thing;
}
