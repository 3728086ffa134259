/*
 * Move lists for level 574; the rod takes 0.8 seconds to rise, so a worm brought after one second
 * is accepted and one brought after 0.3 is not.
 */
import { drag, tap, wait } from '../../engine';

export default {
  solve: [tap('apple'), wait(1), drag('worm', 'reach')],
  tempting: [tap({ on: 'bucket' }), tap('apple'), drag('worm', { on: 'worm', x: 120, y: 60 })],
  idleSlip: [drag('apple', 'surface', 2)],
  wrongWhileTheHookIsDown: [tap('apple'), wait(0.1), drag('worm', 'reach', 0.2)],
  wrongOnTheGrass: [tap({ x: -40, y: -520 })],
};
