/*
 * Finds both clues, then picks C; the tempting run picks C first.
 */
import { tap, wait } from '../../engine';

export default {
  solve: [tap('e0'), wait(0.5), tap('e1'), wait(0.7), tap('C')],
  tempting: [tap('C'), wait(1.2), tap('e0'), wait(0.5), tap('e1'), wait(0.7), tap('A'), wait(1), tap('B')],
};
