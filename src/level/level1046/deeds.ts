/*
 * Checks that a bulb let go above the cat, outside the slots, counts as a miss.
 */
import { drag, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the bulb is let go in the air over the cat': [
    drag('cat', 'bulb'),
    drag('bulb', vec(120, 130)),
    'not won, crossed, home',
  ],
} satisfies Deeds;
