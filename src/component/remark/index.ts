import { during, hide, type Node, set, stopAll, to, tween } from '../../engine';
import { isLevelWon } from '../outcome';

const remarks = new WeakSet<Node>();
/** It says something in passing, or has done so. */
export const isRemark = (node: Node): boolean => remarks.has(node);

/**
 * Somebody says something in passing: a hidden speech bubble pops up, is read, and goes. Said again, it begins
 * anew. It stands in the scene as `says('sulk', words.sulk.zh, { x, y, active: false })`. The win takes it away, and
 * from there on nobody remarks anything: what belongs to the win is shown by the level itself.
 */
export function remark(bubble: Node, seconds = 2.4): void {
  if (isLevelWon()) return;
  remarks.add(bubble);
  stopAll(bubble);
  bubble.active = true;
  const endAtTheWin = () => {
    if (isLevelWon()) bubble.active = false;
  };
  tween(bubble, set({ scale: 0 }), to(0.25, { scale: 1 }, 'backOut'), during(seconds, endAtTheWin), hide());
}

/** One of several people says something: nobody else talks meanwhile. */
export function remarkAlone(bubbles: readonly Node[], index: number): void {
  for (const bubble of bubbles) bubble.active = false;
  remark(bubbles[index]);
}
