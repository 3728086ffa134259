/*
 * Plays the ways of leaving the road, or failing to. Only letting go of the runner clear of the
 * road wins; buttons stop at the outer lane, x 141.679, however often they are tapped.
 */
import { drag, tap, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the runner is tapped, then pulled off the road': [
    tap('runner'),
    drag('runner', vec(320, -330), 0.3),
    'won',
  ],
  'the runner is let go on the road and pulled off it at once': [
    drag('runner', vec(100, -330)),
    drag('runner', vec(320, -330), 0.3),
    'won',
  ],
  'he is let go half on the road': [drag('runner', vec(235, -356)), 'not won'],
  'a button leads past the outer lane': [
    wait(2.8),
    tap('left'),
    wait(4.2),
    tap('right'),
    wait(4.2),
    tap('right', 2),
    'not won',
  ],
} satisfies Deeds;
