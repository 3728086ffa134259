/*
 * Rubbing the dust with the squeegee solves it; one pass tempts.
 */
import { drag, rub } from '../../engine';

export default {
  solve: [rub('dust-layer', 'squeegee')],
  /** Once across. */
  tempting: [drag('squeegee', { x: -200, y: 150 })],
};
