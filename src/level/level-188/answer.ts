/*
 * Scripts the moves that win, that change nothing and that tempt into a mistake; the waits of 1.5
 * and 1.7 seconds outlast the clips of 1.3 and 1.5 seconds that run after seeds and can.
 */
import { drag, wait } from '../../engine';

export default {
  solve: [drag('seeds', 'head'), wait(1.5), drag('can', 'head'), wait(1.7), drag('sun', 'head')],
  /** One pours and shines from above. */
  also: [
    drag('seeds', 'head'),
    wait(1.5),
    drag('can', { on: 'head', x: 60, y: 110 }),
    wait(1.7),
    drag('sun', { on: 'head', y: 120 }),
  ],
  idle: [drag('0', 'head'), drag('can', { on: 'head', y: -230 })],
  tempting: [drag('can', 'head'), wait(1), drag('sun', 'head')],
};
