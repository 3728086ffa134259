/*
 * Gives the winning tap, two tempting ones and an idle swipe.
 */
import { swipe, tap } from '../../engine';

export default {
  solve: [tap('tips')],
  tempting: [tap({ on: 'boots' }), tap({ on: 'sneakers' })],
  idleAtTheCurtain: [swipe({ x: 230, y: 0 }, { x: -120, y: 0 })],
};
