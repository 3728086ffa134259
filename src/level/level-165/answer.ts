/*
 * Three taps on the door win; carrying the extinguisher or waiting does not.
 */
import { drag, tap, wait } from '../../engine';

export default {
  solve: [tap('door', 3)],
  tempting: [tap('extinguisher', 3), drag('extinguisher', 'teddy'), wait(10)],
};
