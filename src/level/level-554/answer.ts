/*
 * Gives the swipe that frees the drink and the tempting tap.
 */
import { swipe, tap } from '../../engine';

export default {
  solve: [swipe({ on: 'neck', x: -60, y: -40 }, { x: 150, y: 0 })],
  tempting: [tap('crow')],
};
