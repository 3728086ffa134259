/*
 * Solves the level by pulling the gate down out of the way; the tempting moves drag the dogs or
 * merely tap the gate.
 */
import { drag, tap } from '../../engine';

export default {
  solve: [drag('gate', { x: 0, y: -480 })],
  tempting: [drag('left', { x: -200, y: -440 }), drag('right', { x: 200, y: -440 }), tap('gate')],
};
