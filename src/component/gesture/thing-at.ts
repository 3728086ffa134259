import { Figure, type Node, type Point, seenAt } from '../../engine';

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

/** The largest figure that moves at a touch. */
const MOVED = { width: 450, height: 700 };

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
  for (let node = picture.parent; node && node !== scene; node = node.parent) if (isWhole(node)) thing = node;
  return thing;
}

/** A group with a size, or the parts of one figure, if that isn't too large to move. */
function isWhole(node: Node): boolean {
  if (node.width > 0) return !isBackdrop(node);
  if (!node.getComponent(Figure)) return false;
  const { width, height } = node.worldBox();
  return width <= MOVED.width && height <= MOVED.height;
}

/**
 * A thing with its other layers: pictures that fill the very same place, like the back and the front of a hat, between
 * which something may lie. What is touched for itself is a thing of its own.
 */
export function layersOf(thing: Node): readonly Node[] {
  const place = thing.worldBox();
  const isLayer = (other: Node) => {
    if (!other.activeInHierarchy || isBackdrop(other) || (hears(thing) && hears(other))) return false;
    const { x, y, width, height } = other.worldBox();
    const edges = [x - place.x, y - place.y, width - place.width, height - place.height];
    return edges.every((gap) => Math.abs(gap) < 1);
  };
  return thing.parent?.children.filter((other) => other === thing || isLayer(other)) ?? [thing];
}

const hears = ({ touchListeners, touchParts }: Node): boolean => Boolean(touchListeners || touchParts.button);
