/*
 * Wins by turning the minus into a plus, then tries three wrong moves.
 */
import { drag, tap, wait } from '../../engine';

export default {
  solve: [drag('match', 'plus')],
  tempting: [drag('match', 'equals'), wait(1), tap('match3'), wait(1), drag('match', { x: 0, y: -300 })],
};
