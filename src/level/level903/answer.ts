/*
 * Pulls the joey clear of its mother to win; `wrongInThePouch` moves it only 60 sideways, which
 * leaves it overlapping her.
 */
import { drag, tap, wait } from '../../engine';

export default {
  solve: [drag('joey', { x: -290, y: -170 })],
  tempting: [drag('salad', 'mother'), wait(0.8), drag('shoe', 'mother'), wait(0.8), tap('joey')],
  wrongInThePouch: [drag('joey', { on: 'joey', x: 60 })],
};
