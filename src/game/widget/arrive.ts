import { call, delay, type Node, set, stopAll, to, tween } from '../../engine';
import type { RecycleScroll } from '../../frame';

/**
 * Lets a list come in. It takes a choice once it stands: the second tap of a hasty finger was meant for the button
 * that has opened it.
 */
export function arrive(list: RecycleScroll, choose: (index: number, node: Node) => void): void {
  const { node } = list;
  list.onItemClick = null;
  stopAll(node);
  const listen = call(() => {
    list.onItemClick = choose;
  });
  tween(
    node,
    set({ scale: 0.94, opacity: 0 }),
    to(0.25, { scale: 1, opacity: 255 }, 'cubicOut'),
    delay(0.1),
    listen,
  );
}
