/*
 * Wins with the cat; the ribbon, named '0', doesn't count.
 */
import { drag } from '../../engine';

export default {
  solve: [drag('cat', 'box')],
  tempting: [drag('0', 'box')],
  idleWithTheBox: [drag({ on: 'box' }, 'cat')],
};
