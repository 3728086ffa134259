/*
 * Wins by tapping the hidden ring; the tempting taps miss it.
 */
import { tap, wait } from '../../engine';

export default {
  solve: [tap('spot')],
  tempting: [tap({ x: 120, y: -200 }), wait(0.7), tap({ x: -150, y: -100 })],
};
