import type { Node, Touch } from '../../engine';
import { Homes, makeDraggable } from '../gesture';
import type { Rules } from '../outcome';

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
}

/** Pieces on offer: each can be dragged. One that isn't taken goes home in 0.3 s, with a wrong mark under the finger. */
export function offerGoods(
  pieces: readonly Node[],
  rules: Rules,
  { when = () => true, takes, clicks, isRaised, isUnmarked }: Goods = {},
): void {
  const homes = new Homes(pieces);
  for (const piece of pieces) {
    const letGo = (touch: Touch) => {
      if (takes?.(piece, touch)) return;
      homes.send(piece, 0.3);
      if (isUnmarked) rules.onClickSound();
      else rules.wrongAt(touch);
    };
    if (clicks) piece.on('start', () => rules.onClickSound(), rules);
    makeDraggable(piece, rules, {
      isRaised,
      when: (touch) => touch.kind !== 'move' || (!rules.isWin && when()),
      onDrop: letGo,
    });
  }
}
