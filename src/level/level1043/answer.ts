/*
 * Solves with the single tick on reader and crosses elsewhere; the tempting try ticks bat instead.
 */
import { put } from '../../component/mark-slot';
import { drag } from '../../engine';

export default {
  solve: [put('cross0', 'bat'), put('cross1', 'mole'), put('tick0', 'reader'), put('cross2', 'log')],
  tempting: [drag('tick0', 'bat'), drag('cross0', 'mole'), drag('cross1', 'reader'), drag('cross2', 'log')],
};
