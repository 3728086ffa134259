/*
 * Gives the taps that win level 451 and some that don't.
 */
import { tap, wait } from '../../engine';

/**
 * The waits outlast the change of 0.3 seconds, during which taps are ignored.
 */
export default {
  solve: [tap('hatchling'), wait(0.4), tap('hatchling'), wait(0.4), tap('hatchling')],
  tempting: [tap('hatchling', 2)],
  idleOnTheCalendar: [tap({ on: 'year9' }), tap({ on: 'year10' })],
};
