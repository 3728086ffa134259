/*
 * Finds both features before choosing C; the temptations choose too early.
 */
import { tap, wait } from '../../engine';

export default {
  solve: [tap('curls'), tap('mole'), wait(0.3), tap('btnC')],
  tempting: [tap('btnC'), wait(0.3), tap('curls'), tap('btnC'), wait(0.3), tap('mole'), tap('btnA')],
};
