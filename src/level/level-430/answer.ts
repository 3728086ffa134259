/*
 * Each wait lets a breath end; taps during it don't count.
 */
import { tap, wait } from '../../engine';

export default {
  solve: [tap('girl'), wait(3), tap('girl'), wait(3), tap('girl')],
  tempting: [tap('girl', 9)],
};
