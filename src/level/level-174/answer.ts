/*
 * Three taps win, once the showers have run out.
 */
import { tap, wait } from '../../engine';

export default {
  solve: [tap('money', 3), wait(5)],
  tempting: [tap('strength'), wait(1), tap('money'), wait(3)],
};
