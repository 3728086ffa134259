import { type Box, Figure, fingertip, type Node, type Point, Sprite, seenAt } from '../../engine';

// What makes up a thing: the outermost group round a picture that has a size or is a figure; its other layers, which fill
// the very same place, like the back and the front of a hat; and whatever lies on it. All of that hops and sways as one.
// A finger carries one node: what has to come along lies in it.

/** How large a node is on the screen, however it is turned. */
export function sizeOf(node: Node): { width: number; height: number } {
  const { a, b, c, d } = node.worldMatrix;
  return { width: node.width * Math.hypot(a, b), height: node.height * Math.hypot(c, d) };
}

/** Walls, floors and boards are no things. */
export function isBackdrop(node: Node): boolean {
  const { width, height } = sizeOf(node);
  return width >= 600 || height > 700 || Math.min(width, height) > 450;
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

/** What one sees at a point of a scene: a whole person, not a face, and no backdrop. */
export function thingAt(scene: Node, point: Point): Node | null {
  // A finger that comes down between two slats of a sled has the sled.
  for (const place of fingertip(point)) {
    const picture = seenAt(place, scene);
    if (!picture || isBackdrop(picture)) continue;
    let thing = picture;
    for (let node = picture.parent; node && node !== scene; node = node.parent)
      if (isWhole(node)) thing = node;
    return thing;
  }
  return null;
}

/** A group with a size, or the parts of one figure, if that isn't too large to move. */
function isWhole(node: Node): boolean {
  if (node.width > 0) return !isBackdrop(node);
  if (!node.getComponent(Figure)) return false;
  const { width, height } = node.worldBox();
  return width <= MOVED.width && height <= MOVED.height;
}

/** The share of two places that are the same, and of a place that has to lie on a thing to go along with it. */
const [SAME, MOSTLY] = [0.98, 0.7];

/** A thing of a scene, and what moves with it: if it is a mere picture on another thing, all of that. */
export function partsOf(thing: Node, scene: Node): readonly Node[] {
  if (!thing.activeInHierarchy) return [];
  const things: Node[] = [];
  const search = (node: Node): void => {
    if (!node.activeInHierarchy) return;
    const isThing = !isBackdrop(node) && (isWhole(node) || Boolean(node.getComponent(Sprite)?.frame));
    if (node !== thing && (!isThing || thing.isInside(node))) node.drawOrder.forEach(search);
    else things.push(node);
  };
  search(scene);
  const isLoose = hears(thing) || !thing.getComponent(Sprite)?.frame;
  const whole = isLoose ? thing : things.find((other) => other === thing || belongs(thing, other, things))!;
  return things.filter((other) => other === whole || belongs(other, whole, things));
}

/** Whether a thing is another layer of a second one, or lies on it. They stand in the order in which they are painted. */
function belongs(thing: Node, to: Node, things: readonly Node[]): boolean {
  const [box, place] = [placeOf(thing), placeOf(to)];
  const share = sharedBy(box, place);
  if (share > SAME && sharedBy(place, box) > SAME && !(hears(to) && hears(thing))) return true;
  const middle = { x: box.x + box.width / 2, y: box.y + box.height / 2 };
  return share > MOSTLY && things.indexOf(thing) > things.indexOf(to) && seenAt(middle, to) !== null;
}

/** The place of a thing on the screen. What shows in a window may be larger than that. */
const placeOf = (thing: Node): Box => (thing.touchParts.clips ? thing.ownBox() : thing.worldBox());

/** The share of a box that lies in another one. */
function sharedBy(box: Box, other: Box): number {
  const across = Math.min(box.x + box.width, other.x + other.width) - Math.max(box.x, other.x);
  const up = Math.min(box.y + box.height, other.y + other.height) - Math.max(box.y, other.y);
  return (Math.max(0, across) * Math.max(0, up)) / (box.width * box.height);
}

const hears = ({ touchListeners, touchParts }: Node): boolean => Boolean(touchListeners || touchParts.button);
