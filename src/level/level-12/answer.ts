/*
 * Three drags solve the level; the idle list tries taps and the other pairings of things and
 * places.
 */
import { drag, tap } from '../../engine';

export default {
  solve: [drag('snowball1', 'place11'), drag('snowball11', 'place1'), drag('snowman', 'place3')],
  /** Everybody knows what 1 + 1 is. */
  idle: [
    tap('two', 2),
    drag('two', 'place3'),
    drag('snowball1', 'place3'),
    drag('snowball11', 'place11'),
    drag('snowman', 'place1'),
  ],
};
