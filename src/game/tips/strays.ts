import { add, DeadEnd, distance, type Node, type Point, screen, seenAt, subtract } from '../../engine';
import { isPartOf, type LooseThings } from './looseThings';
import type { StillCopy } from './stillCopy';

/** How a thing's box is searched for a place to take it, from its middle to its edges. */
const SHARES = [0.45, 0.3, 0.7, 0.15, 0.85];
/** A fingertip needs so much room on each side. */
const FINGERTIP = 12;

/** The nearest point that a finger can reach: none leaves the screen. */
export const within = ({ x, y }: Point): Point => ({
  x: Math.min(screen.width, Math.max(0, x)),
  y: Math.min(screen.height, Math.max(0, y)),
});
export const isOnScreen = (point: Point): boolean => distance(point, within(point)) === 0;

function spotsOn(thing: Node): Point[] {
  const { x, y, width, height } = thing.ownBox();
  return SHARES.flatMap((up) => SHARES.map((right) => ({ x: x + right * width, y: y + up * height })));
}

/** On the picture of a level: what the player has carried elsewhere, and what of it lies in the way of the hands. */
export class Strays {
  /** Those that lie on what the hands take, or where they bring it. */
  readonly inTheWay = new Set<Node>();
  /** Those that no hand has had yet, and where they lay at first. */
  private readonly left: Map<Node, Point>;
  private readonly isTidy: boolean;

  constructor(
    private readonly scene: StillCopy,
    private readonly loose: LooseThings,
  ) {
    this.left = new Map(scene.beginning?.strays.map(([thing, home]) => [scene.copyOf(thing), home]));
    this.isTidy = this.left.size === 0;
  }

  /** A hand takes it: from now on it lies where the answer wants it. */
  take(thing: Node): void {
    this.left.delete(thing);
  }

  /** How far it lies from its first place, as long as no hand has had it. */
  wayHome(thing: Node): Point {
    const home = this.left.get(thing);
    return home ? subtract(home, thing.worldPosition) : { x: 0, y: 0 };
  }

  /** No hand has to bring it where the player has brought it already. */
  settle(thing: Node): boolean {
    if (!this.left.delete(thing)) return false;
    this.inTheWay.delete(thing);
    return true;
  }

  /** Where a thing can be taken: best where the answer does, else where it shows. What covers all of it lies in the way. */
  spotOn(thing: Node, meant: Point): Point {
    if (this.isTidy && isOnScreen(meant)) return meant;
    const held = this.loose.of(thing, meant);
    if (!held) {
      // It is only touched: what one sees there may be something else.
      const seen = seenAt(meant, this.scene.root);
      const cover = [...this.left.keys()].find((stray) => seen?.isInside(stray));
      if (cover && !isPartOf(cover, thing)) this.inTheWay.add(cover);
      return meant;
    }
    const isTaken = (spot: Point) => {
      const found = isOnScreen(spot) && this.loose.at(spot);
      return !!found && isPartOf(found, thing);
    };
    const isSeen = (spot: Point) => isTaken(spot) && !!seenAt(spot, this.scene.root)?.isInside(held);
    const hasRoom = ({ x, y }: Point) =>
      [-FINGERTIP, FINGERTIP].every((off) => isSeen({ x: x + off, y }) && isSeen({ x, y: y + off }));
    const spots = [meant, ...spotsOn(held)];
    const spot = spots.find(hasRoom) ?? spots.find(isTaken);
    if (spot) return spot;
    const cover = this.loose.at(meant);
    if (cover && this.left.delete(cover)) this.inTheWay.add(cover);
    else if (this.left.has(held) && !this.inTheWay.has(held))
      throw new DeadEnd(`Nothing shows of "${thing.name}".`);
    return meant;
  }

  /** Sees what lies where a thing is to be brought. */
  lookAhead(thing: Node, way: Point): void {
    for (const spot of spotsOn(thing)) {
      if (!this.loose.at(spot, (node) => node === thing)) continue;
      const there = this.loose.at(add(spot, way), (node) => !isPartOf(node, thing));
      if (there && this.left.has(there)) this.inTheWay.add(there);
    }
  }
}
