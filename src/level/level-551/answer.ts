/*
 * Rubbing the mist solves it; three taps on the pane do not.
 */
import { rub, tap } from '../../engine';

export default {
  solve: [rub('mist-layer')],
  tempting: [tap({ x: 50, y: -20 }, 3)],
};
