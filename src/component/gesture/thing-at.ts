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

/** What one sees at a point of a scene: a whole person, not a face, and no backdrop. */
export function thingAt(scene: Node, point: Point): Node | null {
  const picture = seenAt(point, scene);
  if (!picture || isBackdrop(picture)) return null;
  let thing = picture;
  for (let node = picture.parent; node && node !== scene; node = node.parent)
    if (node.width > 0 && !isBackdrop(node)) thing = node;
  return thing;
}
