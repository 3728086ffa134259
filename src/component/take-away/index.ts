import { call, distance, hide, type Node, stopAll, to, tween } from '../../engine';
import { makeDraggable } from '../gesture';
import type { Rules } from '../outcome';

interface TakeAway {
  /** The place that the piece has to leave, and how far it has to go. */
  from: Node;
  far: number;
  /** Seconds in which it then fades. */
  fade?: number;
  /** Asked at each touch; while it says no, the piece rests. */
  when?: () => boolean;
  /** Runs as soon as it is far enough. */
  onFar?: () => void;
  /** Runs when it has faded and is hidden. */
  onGone?: () => void;
  /** Runs when it is let go on the way, where it stays. */
  onDrop?: () => void;
}

/** Lets a piece be dragged out of a level's way. Far enough from its place it fades, and nobody can take it back. */
export function takeAway(piece: Node, rules: Rules, options: TakeAway): void {
  const { from, far, fade = 0.4, when = () => true, onFar, onGone, onDrop } = options;
  let isTaken = false;
  const leave = () => {
    isTaken = true;
    stopAll(piece);
    onFar?.();
    tween(
      piece,
      to(fade, { opacity: 0 }),
      hide(),
      call(() => onGone?.()),
    );
  };
  piece.on('start', () => rules.onClickSound(), rules);
  makeDraggable(piece, rules, {
    when: () => !isTaken && when(),
    onMove: () => distance(piece.worldPosition, from.worldPosition) >= far && leave(),
    onDrop,
  });
}
