/*
 * Tears off 29, waits out its fade of 0.3 seconds, then tears off 30 beneath it.
 */
import { drag, tap, wait } from '../../engine';

export default {
  anyhow: 'a sheet comes off after 30',
  solve: [drag('29', { on: '29', x: 60, y: -260 }), wait(0.4), drag('30', { on: '30', x: 60, y: -260 })],
  tempting: [drag('coffee', 'worker'), drag('clock', 'worker')],
  idle: [tap('29'), wait(0.4), tap('29')],
};
