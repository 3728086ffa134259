/*
 * Solves by confirming zero; tempts with five and the pile.
 */
import { countTo } from '../../component/counter';
import { tap, wait } from '../../engine';

export default {
  solve: [countTo(0), tap('confirm')],
  tempting: [tap('plus', 5), tap('confirm'), wait(0.8), tap('pile')],
};
