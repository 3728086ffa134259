/*
 * Scripts the moves; the wait of 0.6 outlasts the 0.5 of the copying clip.
 */
import { drag, tap, wait } from '../../engine';

export default {
  solve: [tap('copy'), wait(0.6), drag('sausage', 'bun')],
  tempting: [drag({ on: 'sausage' }, 'bun')],
  idle: [tap('copy'), wait(0.6), drag('bun', 'sausage')],
  wrong: [tap({ x: -200, y: 100 })],
};
