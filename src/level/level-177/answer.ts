/*
 * The lamp hangs itself up only from above its place.
 */
import { drag } from '../../engine';

export default {
  solve: [drag('lamp', 'hook', 0.8)],
  tempting: [drag('lamp', 'rooster')],
  idleBelowItsPlace: [drag('lamp', { on: 'place', y: -30 }, 0.8)],
};
