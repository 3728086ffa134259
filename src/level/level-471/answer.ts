/*
 * Plays the level by dragging the tooth, or furniture, to the gap.
 */
import { drag } from '../../engine';

export default {
  solve: [drag('tooth', 'gap')],
  tempting: [drag('0', 'gap'), drag('1', 'gap')],
};
