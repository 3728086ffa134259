/*
 * Checks that a plate dropped over the dog or flung at it gets a cross and returns home without
 * winning.
 */
import { drag, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the plate is laid into the air above the dog': [
    drag('plate', vec(185, 60), 1.5),
    'not won, crossed, home',
  ],
  'the plate is thrown at the dog': [drag('plate', 'dog', 0.1), 'not won, crossed, home'],
} satisfies Deeds;
