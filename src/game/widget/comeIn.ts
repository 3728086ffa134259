import { type Node, set, stopAll, to, tween } from '../../engine';

/** Brings in a page's list. */
export function comeIn(list: Node): void {
  stopAll(list);
  tween(list, set({ scale: 0.94, opacity: 0 }), to(0.25, { scale: 1, opacity: 255 }, 'cubicOut'));
}
