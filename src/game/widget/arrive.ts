import { type Node, set, stopAll, to, tween } from '../../engine';
import { shield } from '../../frame';

/** Seconds in which a hasty finger may tap once more. */
const HASTE = 0.35;

/**
 * A page takes a tap once it stands: the second one of a hasty finger was meant for the button that has led here.
 * Its list, if it has one, comes in meanwhile.
 */
export function arrive(page: Node, list?: Node): void {
  shield(page, HASTE);
  if (!list) return;
  stopAll(list);
  tween(list, set({ scale: 0.94, opacity: 0 }), to(0.25, { scale: 1, opacity: 255 }, 'cubicOut'));
}
