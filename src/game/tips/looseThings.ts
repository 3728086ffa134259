import { isPiece, isScrolled, isWheel } from '../../component/gesture';
import { Component, type Node, type Point, PolygonCollider } from '../../engine';
import type { StillCopy } from './stillCopy';

/** What is larger is ground, and stays when a finger moves over it. */
const LARGEST = 0.35 * 750 * 1334;

export const isPartOf = (one: Node, other: Node): boolean => one.isInside(other) || other.isInside(one);

/** What a hand can take along on the picture of a level: all that the live level lets a finger drag. */
export class LooseThings {
  constructor(
    private readonly scene: StillCopy,
    /** What hangs on the pen is joined, not carried. */
    private readonly pen: Node | null,
  ) {}

  /** The front-most thing at a point: by itself, or by what it holds. */
  at(point: Point, isMeant = (_: Node) => true): Node | null {
    let isMet = false;
    const search = (node: Node): Node | null => {
      if (!node.active || node.touchParts.clips?.(point) === false) return null;
      const isMetBefore = isMet;
      isMet = node.holds(point);
      for (const child of [...node.drawOrder].reverse()) {
        const found = search(child);
        if (found) return found;
      }
      if (isMet && isMeant(node) && this.isLoose(node, point)) return node;
      isMet ||= isMetBefore;
      return null;
    };
    return search(this.scene.root);
  }

  /** What moves when a thing is taken at a point, whatever lies in front. */
  of(thing: Node, point: Point): Node | null {
    return this.at(point, (node) => isPartOf(node, thing));
  }

  /** It turns with the finger instead. */
  isWheel(node: Node): boolean {
    const original = this.scene.originalOf(node);
    return !!original && isWheel(original);
  }

  private isLoose(node: Node, point: Point): boolean {
    if (this.isWheel(node)) return true;
    const original = this.scene.originalOf(node);
    // What an answer has put into the picture is carried as a whole.
    if (!original) return this.scene.originalOf(node.parent!) !== null;
    if (this.pen && node.isInside(this.pen)) return false;
    // Where nothing is seen, a finger pulls at something else.
    if (!node.getComponentInChildren(Component)) return false;
    const { width, height } = node.width > 0 ? node : node.worldBox();
    if (width * height >= LARGEST && !isScrolled(original)) return false;
    const spot = original.toWorld(node.toLocal(point));
    if (original.touchListeners?.has('move')) return original.touchParts.outline?.(spot) ?? true;
    return isPiece(original) && (original.getComponent(PolygonCollider)?.holds(spot) ?? true);
  }
}
