/*
 * Plays level 81 through: both clues come first because Level_81 needs two, then option 0 wins,
 * while the tempting way tries 1 and 2.
 */
import { tap, wait } from '../../engine';

export default {
  solve: [tap('e0'), wait(0.5), tap('e1'), wait(0.7), tap('0')],
  tempting: [tap('e0', 3), wait(0.6), tap('e1'), wait(0.7), tap('1'), wait(1), tap('2')],
};
