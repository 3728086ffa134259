/*
 * Rubbing the cloud away solves it; the tempting drag runs downhill.
 */
import { drag, rub } from '../../engine';

export default {
  solve: [rub('cloud-layer')],
  // He won't jump.
  tempting: [drag({ x: -255, y: 190 }, { x: 260, y: -200 }, 0.2)],
};
