/*
 * Moves that pull the road past her, in one go or two, and others that leave it short or do
 * nothing.
 */
import { drag, wait } from '../../engine';

export default {
  solve: [drag({ on: 'road', x: 60, y: 256 }, { x: -330, y: -480 }, 0.8)],
  alsoInTwoPulls: [
    drag({ x: -20, y: -480 }, { x: -330, y: -480 }, 0.8),
    wait(0.3),
    drag({ x: -200, y: -480 }, { x: -330, y: -480 }, 0.8),
  ],
  tempting: [drag({ x: -150, y: -270 }, { x: 280, y: -270 })],
  idleBelowHer: [drag({ x: 60, y: -480 }, { x: -200, y: -480 }, 0.8)],
};
