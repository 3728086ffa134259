import { type Node, stopAll, to, tween } from '../../engine';

/** Rocks a thing a few times, to say that it is there. */
export function wiggle(node: Node | null | undefined): void {
  if (!node) return;
  stopAll(node);
  tween(node, ...[3, -3, 3, -3, 0].map((angle) => to(0.1, { angle })));
}
