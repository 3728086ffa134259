import type { Node } from '../../engine';

/** Lets fingers take a thing by all of these nodes that one sees, and not by its own rectangle alone. */
export function takeBy(thing: Node, parts: readonly Node[]): void {
  thing.touchParts.outline = (point) =>
    thing.holds(point) || parts.some((part) => part.activeInHierarchy && part.holds(point));
}
