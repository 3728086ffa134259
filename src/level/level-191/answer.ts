/*
 * Scripts touches for the level: the winning one holds the ember 1.8 seconds, longer than the
 * required 1.5.
 */
import { drag, hold, tap, wait } from '../../engine';

export default {
  solve: [hold('ember', 1.8)],
  idle: [drag('ember', 'ashtray', 0.3), drag('filter', { on: 'filter', y: -100 }, 0.3)],
  tempting: [tap('tomorrow', 2), wait(0.4), tap('more', 4), wait(2), hold('ember', 1)],
};
