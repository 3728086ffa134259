/*
 * Move lists for level 570; the wait of 1.2 seconds outlasts the defeat of one second, during
 * which the start button is ignored.
 */
import { drag, tap, wait } from '../../engine';

export default {
  solve: [drag('tractor', 'rope'), wait(0.2), tap('start')],
  tempting: [tap('start'), wait(1.2), tap('start')],
};
