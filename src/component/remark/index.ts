import { delay, hide, type Node, set, stopAll, to, tween } from '../../engine';

/**
 * Somebody says something in passing: a hidden speech bubble pops up, is read, and goes. Said again, it begins
 * anew. It stands in the scene as `says('sulk', words.sulk.zh, { x, y, active: false })`.
 */
export function remark(bubble: Node, seconds = 2.4): void {
  stopAll(bubble);
  bubble.active = true;
  tween(bubble, set({ scale: 0 }), to(0.25, { scale: 1 }, 'backOut'), delay(seconds), hide());
}

/** One of several people says something: nobody else talks meanwhile. */
export function remarkAlone(bubbles: readonly Node[], index: number): void {
  for (const bubble of bubbles) bubble.active = false;
  remark(bubbles[index]);
}
