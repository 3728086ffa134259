/*
 * Gives the winning drag, three things the ant refuses, and a two-finger spread.
 */
import { drag, spread, wait } from '../../engine';

export default {
  solve: [drag('glass', 'target')],
  tempting: [drag('cake', 'target'), wait(0.8), drag('can', 'target'), wait(0.8), drag('balloon', 'target')],
  temptingFingers: [spread('target', { x: 300, y: 0 }), wait(1)],
};
