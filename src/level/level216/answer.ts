/*
 * Solves with the fifth button, and tempts with three wrong ones.
 */
import { tap, wait } from '../../engine';

export default {
  solve: [tap('btn5')],
  tempting: [tap('btn4'), wait(0.8), tap('btn1'), wait(0.8), tap('btn3')],
};
