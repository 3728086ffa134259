/*
 * Solves the level by swiping the gate 180 to the right; the tempting way offers gifts to the
 * lion.
 */
import { drag, wait } from '../../engine';

export default {
  solve: [drag('gate', { on: 'gate', x: 180 }, 0.15)],
  tempting: [drag('meat', 'lion'), wait(1), drag('crown', 'lion')],
};
