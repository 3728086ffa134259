/*
 * Plays the level right and wrong, by node names from prefab.ts.
 */
import { drag, tap, wait } from '../../engine';

export default {
  solve: [drag('loose', 'gap')],
  tempting: [drag('0', 'gap'), wait(1), drag('1', 'gap'), wait(1), tap('alphabet')],
};
