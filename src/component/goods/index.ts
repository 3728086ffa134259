import { call, delay, type Node, type Touch, tween } from '../../engine';
import { Homes, makeDraggable } from '../gesture';
import type { Rules } from '../outcome';

/** Seconds in which a piece snaps home. */
const SNAP = 0.1;

export interface Goods {
  /** Asked at each move; while it says no, the pieces rest. After the right answer they rest anyway. */
  when?: () => boolean;
  /** Says whether a piece is taken where it was let go. */
  takes?: (piece: Node, touch: Touch) => boolean;
  /** Clicks when a piece is touched. */
  clicks?: boolean;
  /** Draws a piece over its siblings while it moves. */
  isRaised?: boolean;
  /** There is no wrong place: what isn't taken goes home with a click, and without a mark. */
  isUnmarked?: boolean;
  /** What isn't taken snaps home in 0.1 s, and is marked there. */
  snaps?: boolean;
}

/** Pieces on offer: each can be dragged. One that isn't taken goes home in 0.3 s, with a wrong mark under the finger. */
export function offerGoods(
  pieces: readonly Node[],
  rules: Rules,
  { when = () => true, takes, clicks, isRaised, isUnmarked, snaps }: Goods = {},
): void {
  const homes = new Homes(pieces);
  for (const piece of pieces) {
    const letGo = (touch: Touch) => {
      if (takes?.(piece, touch)) return;
      homes.send(piece, snaps ? SNAP : 0.3);
      if (isUnmarked || snaps) rules.onClickSound();
      if (isUnmarked) return;
      if (snaps) {
        const mark = call(() => rules.wrongAt(piece));
        tween(piece, delay(SNAP), mark);
      } else rules.wrongAt(touch);
    };
    if (clicks) piece.on('start', () => rules.onClickSound(), rules);
    makeDraggable(piece, rules, {
      isRaised,
      when: (touch) => touch.kind !== 'move' || (!rules.isWin && when()),
      onDrop: letGo,
    });
  }
}
