/*
 * Scripted touches: the 5 goes into the grass before the winning shot.
 */
import { drag, tap, wait } from '../../engine';

export default {
  solve: [drag('five', { x: -100, y: -480 }), wait(0.3), tap('fire')],
  tempting: [tap('fire'), wait(3), tap('fire')],
};
