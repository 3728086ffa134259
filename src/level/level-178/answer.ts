/*
 * The carrot wins at the hat; a tap there is wrong.
 */
import { drag, tap } from '../../engine';

export default {
  solve: [drag('carrot', 'hat')],
  tempting: [tap('hat')],
  idleOnTheStage: [drag('carrot', { x: 150, y: -480 })],
};
