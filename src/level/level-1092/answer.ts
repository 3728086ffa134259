/*
 * Wins with one tap on the ring; the tempting taps are bare points.
 */
import { tap } from '../../engine';

export default {
  solve: [tap('ring')],
  tempting: [tap({ x: -200, y: 100 }), tap({ x: 200, y: -400 })],
};
