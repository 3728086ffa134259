/*
 * Growing before the shot solves it; small shots don't.
 */
import { spread, tap, wait } from '../../engine';

export default {
  solve: [spread('hero', { x: 360, y: 0 }), wait(0.6), tap('squirt'), wait(1)],
  tempting: [tap('squirt'), wait(0.6), tap('squirt'), wait(0.6)],
};
