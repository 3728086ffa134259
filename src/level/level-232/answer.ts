/*
 * Wins by dragging the fish to the hook; the idle moves drop it elsewhere.
 */
import { drag, stroke, tap, vec } from '../../engine';

export default {
  solve: [drag('fish', 'hook', 0.6)],
  tempting: [tap({ x: 176, y: 60 }, 2), drag('fish', { x: 176, y: -190 })],
  idleInTheAir: [stroke(['fish', vec(330, -350), vec(330, 150)], 1)],
  idleInTheBucket: [drag('fish', 'bucket')],
};
