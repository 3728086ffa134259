/*
 * Scripts ways to clear the sun. Moving the left cloud from x -130 to -330 covers 200, past the
 * needed 150.
 */
import { both, drag, tap, wait } from '../../engine';

export default {
  solve: [drag('left', { x: -330, y: 90 }), wait(5)],
  alsoAtOnce: [
    both([
      ['right', { x: 330, y: 90 }],
      ['left', { x: -330, y: 90 }],
    ]),
    wait(5),
  ],
  alsoUpAndDown: [drag('right', { x: 130, y: -200 }), wait(1), drag('left', { on: 'left', y: 190 }), wait(5)],
  tempting: [tap('left', 2), tap('right', 2)],
};
