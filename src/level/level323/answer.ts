/*
 * Wins by a tap on his own card; the other cards tempt.
 */
import { drag, tap, wait } from '../../engine';

export default {
  solve: [tap('himself')],
  tempting: [tap('mountain'), wait(0.7), tap('elephant'), wait(0.7), tap('bus')],
  idleOnHim: [tap({ on: 'him' }), drag('himself', 'him')],
};
