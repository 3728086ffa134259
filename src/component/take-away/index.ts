import { call, distance, hide, type Node, stopAll, to, tween } from '../../engine';
import { isTap, makeDraggable } from '../gesture';
import type { Rules } from '../outcome';

export interface TakeAway {
  /** The place that the piece has to leave, and how far it has to go. */
  from: Node;
  far: number;
  /** A mere tap takes it away, too. */
  taps?: boolean;
  /** Seconds in which it then fades. */
  fade?: number;
  /** Asked at each touch; while it says no, the piece rests. */
  when?: () => boolean;
  /** Runs as soon as it is far enough. */
  onFar?: () => void;
  /** Runs when it has faded and is hidden. */
  onGone?: () => void;
  /** Runs when it is let go on the way, in place of the fading. */
  onDrop?: () => void;
}

/** Whoever lets a piece go so far from its place, in units, has seen what is behind it. */
export const PULLED = 20;

/**
 * Lets a piece be dragged out of a level's way. Far enough from its place it fades, and nobody can take it back.
 * Let go earlier it fades as well: nothing may be seen and not count. Returns the way to send it off from elsewhere.
 */
export function takeAway(piece: Node, rules: Rules, options: TakeAway): () => void {
  const { from, far, taps, fade = 0.4, when = () => true, onFar, onGone, onDrop } = options;
  let isTaken = false;
  const home = piece.position;
  const leave = () => {
    if (isTaken) return;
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
  if (taps) piece.on('end', (touch) => !isTaken && when() && isTap(touch) && leave(), rules);
  makeDraggable(piece, rules, {
    when: () => !isTaken && when(),
    onMove: () => distance(piece.worldPosition, from.worldPosition) >= far && leave(),
    onEnd: onDrop ?? (() => distance(piece.position, home) >= PULLED && leave()),
  });
  return leave;
}
