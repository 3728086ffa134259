/*
 * Waits 0.4 seconds before the tap, since the button closes nothing until the cross has finished
 * its 0.3 second flight.
 */
import { drag, tap, wait } from '../../engine';

export default {
  solve: [drag('cross', 'close'), wait(0.4), tap('close')],
  tempting: [tap('close', 3), tap({ on: 'bin' })],
  idleInTheBin: [drag('cross', 'bin')],
};
