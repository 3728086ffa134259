/*
 * Strikes the outer nails to win and the inner two to slip; his hammer achieves nothing.
 */
import { drag, tap, wait } from '../../engine';

export default {
  solve: [tap('nail1'), tap('nail4')],
  tempting: [tap('nail2'), tap('nail3')],
  idleWithHisHammer: [drag({ on: 'item' }, 'nail4'), wait(0.5), drag({ on: 'item' }, 'nail1')],
};
