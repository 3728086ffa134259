/*
 * Lets the fish go in the bucket and in the air, and expects it to stay.
 */
import { drag, stroke, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the fish is carried into the bucket': [drag('fish', 'bucket'), 'not won, stays'],
  'the fish is let go in the air': [stroke(['fish', vec(330, -350), vec(330, 150)], 1), 'stays'],
} satisfies Deeds;
