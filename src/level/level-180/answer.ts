/*
 * Solves with the coin in the living statue's hat; his face counts too.
 */
import { drag, tap, wait } from '../../engine';

export default {
  solve: [drag('coin', { on: 'hat2' })],
  alsoIntoHisFace: [drag('coin', { on: 'artist/figure/face' })],
  tempting: [tap('statue0'), wait(0.8), tap('statue1')],
  idleInAnotherHat: [drag('coin', { on: 'hat1' })],
};
