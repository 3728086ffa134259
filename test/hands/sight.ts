import { isBackdrop, sizeOf } from '../../src/component/gesture';
import { engine, Figure, type Node, type Point, Scratch, Sprite } from '../../src/engine';

/** Who is seen less than this is overlooked. */
const FAINT = 0.3;
/** A spot on a thing lies this far inside its outline, in units. */
const INSIDE = 12;

type Ignored = (node: Node) => boolean;
const nothing: Ignored = () => false;

/** What is so large that one puts things on it somewhere. */
export const isGround = (node: Node): boolean => sizeOf(node).width > 350;

function shows(node: Node, point: Point): boolean {
  const sprite = node.getComponent(Sprite);
  if (!sprite || !node.holds(point)) return false;
  if (node.touchParts.outline?.(point) === false) return false;
  const local = node.toLocal(point);
  const scratch = node.getComponent(Scratch);
  if (scratch?.enabled && scratch.isCovered(local) !== (scratch.kind === 'reveal')) return false;
  return sprite.shows(local);
}

/** The front-most picture at a point that is neither backdrop nor air. */
export function seenAt(point: Point, isIgnored = nothing, below: Node = engine.scene!): Node | null {
  /** A backdrop, told as null, ends the search. */
  const search = (node: Node, opacity: number): Node | null | undefined => {
    const seen = opacity * (node.opacity / 255);
    if (!node.activeInHierarchy || seen < FAINT || isIgnored(node)) return undefined;
    const { clips } = node.touchParts;
    if (!clips || clips(point)) {
      for (const child of [...node.drawOrder].reverse()) {
        const found = search(child, seen);
        if (found !== undefined) return found;
      }
    }
    if (!shows(node, point)) return undefined;
    return isBackdrop(node) ? null : node;
  };
  return search(below, 1) ?? null;
}

/** The first picture of a thing that can be seen at all. */
export function pictureOf(node: Node): Node | null {
  if (!node.activeInHierarchy || node.opacity < FAINT * 255) return null;
  const sprite = node.getComponent(Sprite);
  if (sprite?.enabled && sprite.frame) return isBackdrop(node) ? null : node;
  return node.children.reduce<Node | null>((found, child) => found ?? pictureOf(child), null);
}

/** The whole person or thing that a picture is a part of. */
export function wholeOf(node: Node): Node {
  const { parent } = node;
  if (!parent || isBackdrop(parent)) return node;
  const isPart = parent.getComponent(Figure) || parent.getComponent(Sprite)?.frame;
  return isPart ? wholeOf(parent) : node;
}

/** Whether one fits into the other, by their sides. */
export function areAlike(one: Node, other: Node): boolean {
  const [a, b] = [sizeOf(one), sizeOf(other)];
  const isNear = (x: number, y: number) => Math.max(x, y) < 1.12 * Math.min(x, y);
  return isNear(a.width, b.width) && isNear(a.height, b.height);
}

/** A spot well inside of what one sees of a thing, not too far from where one aims. */
export function spotOn(
  thing: Node,
  aim: Point,
  reach: number,
  random: () => number,
  isIgnored = nothing,
): Point {
  const { width, height } = sizeOf(thing);
  const margin = Math.min(INSIDE, 0.15 * Math.min(width, height));
  const around = [
    [0, 0],
    [margin, 0],
    [-margin, 0],
    [0, margin],
    [0, -margin],
  ];
  for (let tries = 0; tries < 80; tries++) {
    const { x, y } = near(aim, reach, random);
    if (around.every(([right, up]) => seenAt({ x: x + right, y: y + up }, isIgnored)?.isInside(thing)))
      return { x, y };
  }
  return aim;
}

/** Somewhere within a distance, each place as likely. */
export function near({ x, y }: Point, reach: number, random: () => number): Point {
  const [turn, far] = [random() * 2 * Math.PI, Math.sqrt(random()) * reach];
  return { x: x + far * Math.cos(turn), y: y + far * Math.sin(turn) };
}
