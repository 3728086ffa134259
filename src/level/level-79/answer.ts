/*
 * Finds the phone, then answers 2; the tempting run skips it.
 */
import { tap, wait } from '../../engine';

export default {
  solve: [tap('phone'), wait(0.8), tap('btn2')],
  tempting: [tap('woman1'), wait(0.5), tap('btn1'), wait(0.5), tap('btn3')],
};
