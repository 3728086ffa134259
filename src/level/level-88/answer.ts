/*
 * Moves by age; the 0.3 s wait outlasts the 0.2 s glide into place. Reversed, no computer meets
 * its own place.
 */
import { drag, wait } from '../../engine';

export default {
  solve: [0, 1, 2, 3].flatMap((age) => [drag(`computers/${age}`, `place${age}`), wait(0.3)]),
  tempting: [drag('computers/3', 'place0')],
  /** The other way round. */
  idleReversed: [0, 1, 2, 3].flatMap((age) => [drag(`computers/${age}`, `place${3 - age}`), wait(0.3)]),
};
